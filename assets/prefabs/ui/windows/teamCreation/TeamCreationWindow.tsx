/*
 * Lays out the three-step team creation window. The info, logo and uniform screens lie in the same
 * place, and the info screen is the one active at the start. The navigator and the two bottom
 * buttons are siblings of the screens, so they stay visible whichever screen is shown. The logo
 * and uniform screens share the placement of their fold groups.
 */
import { Widget } from '#engine/ui/Widget';
import { GoodsType } from '#game/constants/score/GoodsType';
import {
  Choice,
  Column,
  FitText,
  goodsPath,
  Halo,
  Image,
  LightBurst,
  Pressable,
  Row,
  SafeLayer,
  SecondaryButton,
  sample,
  TeamLogo,
  TextLooks,
  Title,
} from '#kit';
import { teamPicture } from '../../team/marks';
import { ColorGroup, GridGroup } from './foldGroups';
import { infoScreen } from './infoScreen';

const STEPS = [1, 2, 3];
/**
 * The order matters, because `shown` is an index into it: 0 is ahead, 1 is current and 2 is done.
 * LINES keeps the same order.
 */
const DOTS = (['StepAhead', 'StepCurrent', 'StepDone'] as const).map(teamPicture);
const LINES = (['LineAhead', 'LineCurrent', 'LineDone'] as const).map(teamPicture);
const BUTTON_HEIGHT = 134;
const FLOODLIGHT = '#6f9bff';
/** The groups of both screens end here, above the buttons. */
const GROUPS = { name: 'Groups', anchorY: 0, y: -690, spacing: 18 };

/**
 * `Number(step === 1)` gives 1 for the first step and 0 for the rest, so the row starts with step
 * 1 current. A line follows each dot except the last: step 3 yields false, which leaves three dots
 * and two lines.
 */
const navigator = (
  <Row name="Navigator" y={766} height={64} spacing={10}>
    {STEPS.map((step) => [
      <Choice name={`Dot_${step}`} of={DOTS} shown={Number(step === 1)} size={64} />,
      step < STEPS.length && (
        <Choice name={`Line_${step}`} of={LINES} shown={Number(step === 1)} width={160} height={12} />
      ),
    ])}
  </Row>
);

/**
 * The column is anchored at its bottom, so opening a group makes it grow upwards. With one group
 * open it is 440 + 3 * 100 + 3 * 18 = 794 high and ends at y 104, below the logo's lower edge at
 * 170. A second open group would add 340 and cover the logo.
 */
const logoScreen = (
  <node name="LogoScreen" active={false}>
    <LightBurst y={390} color={FLOODLIGHT} />
    <Halo y={390} size={640} color={FLOODLIGHT} />
    <Title name="NameLabel" text={sample('Northern Star United')} y={660} width={940} fontSize={80} />
    <TeamLogo y={380} size={420} />
    <Column {...GROUPS}>
      <GridGroup name="ShapeGroup" title="popup.teamCreation.logo.groupShape" open />
      <GridGroup name="PatternGroup" title="popup.teamCreation.logo.groupPattern" />
      <GridGroup name="SymbolGroup" title="popup.teamCreation.logo.groupSymbol" />
      <ColorGroup
        title="popup.teamCreation.logo.groupColors"
        colors={['popup.teamCreation.logo.color1', 'popup.teamCreation.logo.color2', 'popup.teamCreation.logo.color3']}
      />
    </Column>
  </node>
);

/**
 * PlayerContainer has no children here; it fixes the place and the scale of whatever is put into
 * it.
 */
const uniformScreen = (
  <node name="UniformScreen" active={false}>
    <LightBurst y={340} size={1100} color={FLOODLIGHT} />
    <Halo y={340} size={900} color={FLOODLIGHT} />
    <node name="PlayerContainer" y={296} scale={0.86} />
    <Column {...GROUPS}>
      <GridGroup name="PatternGroup" title="popup.teamCreation.uniform.groupPattern" open />
      <ColorGroup
        title="popup.teamCreation.uniform.groupColors"
        colors={[
          'popup.teamCreation.uniform.color1',
          'popup.teamCreation.uniform.color2',
          'popup.teamCreation.uniform.color3',
        ]}
      />
    </Column>
  </node>
);

/**
 * The back button spans -500 to -120 and the next button -90 to 500, together as wide as a fold
 * group, 1000. The gold icon beside the label starts inactive.
 */
export default (
  <SafeLayer>
    {infoScreen}
    {logoScreen}
    {uniformScreen}
    {navigator}
    <SecondaryButton
      name="BackButton"
      textKey="popup.teamCreation.buttonBack"
      x={-310}
      width={380}
      height={BUTTON_HEIGHT}
    >
      <Widget bottom={80} />
    </SecondaryButton>
    <Pressable
      name="NextButton"
      skin="ButtonPrimary"
      press={{ enableAutoGray: true }}
      x={205}
      width={590}
      height={BUTTON_HEIGHT}
    >
      <Widget bottom={80} />
      <Row y={5} spacing={12}>
        <FitText look={TextLooks.price} text={sample('NEXT')} fontSize={72} maxWidth={500} />
        <Image src={goodsPath(GoodsType.GOLD)} size={80} active={false} />
      </Row>
    </Pressable>
  </SafeLayer>
);
