/*
 * Builds a panel that unrolls downward from its top edge and holds a scrolling list of
 * contributors. Both clips squash only `Content`, so background, pointer, heading and list move as
 * one. The well with its empty-list caption and the scroll view share one rectangle, the list
 * lying over the caption.
 */
import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import { Caption, Choice, OneOf, Title, Well } from '#kit';
import { frame } from '../../../../animations/frame';
import { perTeam } from '../art';

/**
 * An anchor of 1 puts the top edge at the node's origin, which is why scaling `Content` opens the
 * panel downward instead of from its middle.
 */
const PANEL = { anchorY: 1, width: 800, height: 640 };
/**
 * The list runs from -116 to -612, leaving 28 above the panel's lower edge at -640 and 26 on
 * either side.
 */
const LIST = { anchorY: 1, y: -116, width: 748, height: 496 };

/**
 * The lower edge overshoots to -704, springs back to -608 and rests at -640.
 */
const Open = new AnimationClip('GoalPointsProgressStatsOpen', {
  paths: {
    Content: {
      scaleY: [
        [0, 0],
        [frame(17), 1.1, 'quadInOut'],
        [frame(23), 0.95, 'quadInOut'],
        [frame(25), 1, 'quadInOut'],
      ],
    },
  },
});

/**
 * Starts from full height whatever the panel's state, so playing it before `Open` has ended makes
 * the panel jump. It leaves `Content` flat but active.
 */
const Close = new AnimationClip('GoalPointsProgressStatsClose', {
  paths: {
    Content: {
      scaleY: [
        [0, 1],
        [frame(9), 0, 'quadIn'],
      ],
    },
  },
});

/** Drops down under a team's score: who has earned the points in its gauge. */
export const GoalPointsStats = (node: NodeProps) => (
  <node name="GoalPointsStats" active={false} {...PANEL} {...node}>
    <Animation clips={[Open, Close]} />
    <node name="Content">
      <node name="Background" {...PANEL}>
        <OneOf of={perTeam('Panel')} sliced />
      </node>
      <Choice name="Arrow" of={perTeam('Pointer')} y={15} />
      <Title y={-62} name="Label" fontSize={58} width={720} />
      <Well {...LIST}>
        <Caption
          name="EmptyLabel"
          textKey="scene.game.leaderboard.noContributors"
          y={-LIST.height / 2}
          fontSize={48}
          width={600}
          height={240}
        />
      </Well>
      <node name="ScrollView" {...LIST}>
        <ModifiedScrollComponent content={nodeAt('Layout')} />
        <Mask />
        <node name="Layout" anchorY={1} width={LIST.width}>
          <Layout spacingY={14} paddingTop={16} paddingBottom={20} />
        </node>
      </node>
    </node>
  </node>
);
