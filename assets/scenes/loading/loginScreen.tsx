import { Widget } from '#engine/ui/Widget';
import { BodyText, Button, CheckBox, Column, Pressable } from '#kit';
import { Layer } from './Layer';

const BUTTON = { width: 820, height: 134, fontSize: 56 };

export const loginScreen = (
  <Layer name="LoginGroup" active={false}>
    <Column spacing={40} width={BUTTON.width}>
      <Widget bottom={220} />
      <Button name="ButtonFacebook" kind="secondary" textKey="scene.loading.buttonFacebook" {...BUTTON} />
      <Button name="ButtonGoogle" kind="secondary" textKey="scene.loading.buttonGoogle" {...BUTTON} />
      <Button name="ButtonApple" kind="secondary" textKey="scene.loading.buttonApple" active={false} {...BUTTON} />
      <Button name="ButtonGuest" textKey="scene.loading.buttonGuest" {...BUTTON} />
    </Column>
    <node name="PrivacyPolicy" width={BUTTON.width} height={120}>
      <Widget bottom={56} />
      <CheckBox name="ToggleAgree" x={-360} checked />
      <BodyText
        name="PrivacyPolicy"
        rich
        textKey="scene.loading.privacyPolicy"
        align="left"
        x={-296}
        width={720}
        fontSize={37}
      />
    </node>
    <Pressable name="DebugLogin" active={false} width={600} height={600}>
      <Widget top={0} />
    </Pressable>
  </Layer>
);
