/*
 * Offers to sign in for a reward, with the pitch on a panel above and a column of sign-in buttons
 * below. The Apple button and the DebugLogin node start inactive.
 */
import { BlockInput } from '#engine/input/BlockInput';
import { Widget } from '#engine/ui/Widget';
import {
  AppleButton,
  CloseButton,
  Colors,
  Column,
  FacebookButton,
  GoogleButton,
  Image,
  LightBurst,
  Panel,
  Row,
  SIGN_IN_BUTTON,
  Text,
  TextLooks,
  Title,
  WindowFrame,
} from '#kit';

/**
 * Sizes the window and its panel alike, and also gives the width of the top part and the place of
 * the close button.
 */
const BACK = { width: 990, height: 1330 };
const REWARD = { look: TextLooks.title, fontSize: 60 };

/**
 * TopContent hangs from the panel's top edge by its own top, so the y values in it count down from
 * that edge and hold when the panel grows. The close button's centre lies 39 inside both edges, at
 * x 990 / 2 - 39 = 456.
 */
export default (
  <WindowFrame name="LoginInvitationWindow" bare {...BACK}>
    {/* Panel and buttons both grow around their middles, so the Apple button leaves them in step. */}
    <Panel name="Back" {...BACK}>
      <BlockInput />
      <node name="TopContent" anchorY={1} width={BACK.width} height={760}>
        <Widget top={0} />
        <LightBurst y={-490} size={760} />
        <Title textKey="window.loginInvitation.title" y={-140} width={760} height={200} fontSize={84} />
        <Image src="textures/social/SaveProgress" y={-500} />
        <node name="DebugLogin" active={false} y={-440} width={600} height={600} />
        <CloseButton x={BACK.width / 2 - 39} y={-39} />
      </node>
    </Panel>
    <Column y={-350} spacing={40} width={SIGN_IN_BUTTON.width}>
      <node name="TextBack" width={SIGN_IN_BUTTON.width} height={120}>
        <Row name="RewardLayout" spacing={10}>
          <Text name="FirstPart" textKey="window.loginInvitation.rewardFirstPart" {...REWARD} />
          <Text text="-" color={Colors.gold} {...REWARD} />
          <Image size={84} />
          <Text name="SecondPart" textKey="window.loginInvitation.rewardSecondPart" {...REWARD} />
        </Row>
      </node>
      <FacebookButton />
      <GoogleButton />
      <AppleButton active={false} />
    </Column>
  </WindowFrame>
);
