/*
 * The sign-in screen: a column of sign-in buttons with the privacy line under it. The screen
 * starts hidden, and within it the Apple button and DebugLogin are hidden on their own, so showing
 * the screen does not show them.
 */
import { Widget } from '#engine/ui/Widget';
import {
  AppleButton,
  BodyText,
  CheckBox,
  Column,
  FacebookButton,
  GoogleButton,
  GuestButton,
  Layer,
  Pressable,
  SIGN_IN_BUTTON,
} from '#kit';

/**
 * The privacy line reaches up to 166, which leaves 34 below the column. Its node and the text
 * inside share one name.
 */
export const loginScreen = (
  <Layer name="LoginGroup" active={false}>
    <Column spacing={40} width={SIGN_IN_BUTTON.width}>
      <Widget bottom={200} />
      <FacebookButton />
      <GoogleButton />
      <AppleButton active={false} />
      <GuestButton />
    </Column>
    <node name="PrivacyPolicy" width={SIGN_IN_BUTTON.width} height={120}>
      <Widget bottom={46} />
      <CheckBox name="ToggleAgree" x={-330} checked />
      <BodyText
        name="PrivacyPolicy"
        rich
        textKey="scene.loading.privacyPolicy"
        align="left"
        x={-268}
        width={720}
        fontSize={36}
        lineHeight={40}
      />
    </node>
    <Pressable name="DebugLogin" active={false} width={600} height={600}>
      <Widget top={0} />
    </Pressable>
  </Layer>
);
