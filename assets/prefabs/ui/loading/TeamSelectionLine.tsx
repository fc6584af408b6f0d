/*
 * Lays out one row of the team choice: logo, flag and lock on the left, the team's texts in the
 * middle and the actions on the right.
 */
import { Caption, Colors, Column, Flag, ListRow, SecondaryButton, TeamLogo } from '#kit';
import { JoinButton } from '../team/buttons';
import { Description, LockIcon, NameGroup, Stats } from '../team/teamHeader';
import { LIST_WIDTH } from '../team/teamSelection';

/**
 * Shared by name, description and stats, so the three stay aligned when moved.
 */
const TEXTS_X = -290;
/**
 * One width for the label and both buttons keeps the column's edges even. The approval label
 * starts inactive.
 */
const BUTTON_WIDTH = 270;

export default (
  <ListRow name="TeamSelectionLine" width={LIST_WIDTH} height={260}>
    <TeamLogo x={-402} y={14} size={180} />
    <Flag x={-402} y={-92} size={52} />
    <LockIcon x={-334} y={-48} />
    <NameGroup x={TEXTS_X} y={78} width={410} />
    <Description x={TEXTS_X} y={2} width={480} height={80} fontSize={32} minFontSize={27} />
    <Stats x={TEXTS_X} y={-78} online />
    <Column name="Buttons" x={350} spacing={10}>
      <Caption
        name="ApprovalPendingLabel"
        textKey="scene.loading.team.approvalPending"
        color={Colors.gold}
        fontSize={28}
        width={BUTTON_WIDTH}
        height={32}
        active={false}
      />
      <JoinButton width={BUTTON_WIDTH} height={104} />
      <SecondaryButton name="InfoButton" textKey="scene.loading.team.info" width={BUTTON_WIDTH} height={80} />
    </Column>
  </ListRow>
);
