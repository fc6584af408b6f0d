/*
 * Lays out the sign-in buttons, which share one arrangement of picture and words and differ in
 * name, surface, picture, phrase and look. Each spreads the caller's props after its own presets,
 * so a caller can move, resize or even rename a button.
 */
import type { TextKey } from '#assets/i18n/tables';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Pressable } from './buttons';
import { glyphPath, Image, type SkinName } from './pictures';
import { Text } from './text';
import { Colors, type TextLook, TextLooks } from './theme';

export const SIGN_IN_BUTTON = { width: 820, height: 134 } as const;

/**
 * Overrides must follow the spread, or the button look's white and its shadow would win.
 */
const ON_LIGHT: TextLook = { ...TextLooks.button, color: Colors.night, shadow: 0 };

interface SignInButtonProps extends NodeProps {
  skin: SkinName;
  mark: string;
  textKey: TextKey;
  look?: TextLook;
}

/**
 * `skin` stays in `button` and so reaches the Pressable. The words, 630 wide around 46, start at
 * 46 - 315 = -269, just clear of the picture, which ends at -330 + 40 = -290.
 */
const SignInButton = ({ mark, textKey, look = TextLooks.button, ...button }: SignInButtonProps) => (
  <Pressable {...SIGN_IN_BUTTON} {...button}>
    <Image src={mark} x={-330} y={5} size={80} />
    <Text look={look} textKey={textKey} fontSize={56} x={46} y={5} width={630} height={100} />
  </Pressable>
);

export const FacebookButton = (node: NodeProps) => (
  <SignInButton
    name="ButtonFacebook"
    skin="ButtonSecondary"
    mark="textures/login/Facebook"
    textKey="scene.loading.buttonFacebook"
    {...node}
  />
);

export const GoogleButton = (node: NodeProps) => (
  <SignInButton
    name="ButtonGoogle"
    skin="ButtonLight"
    mark="textures/login/Google"
    textKey="scene.loading.buttonGoogle"
    look={ON_LIGHT}
    {...node}
  />
);

export const AppleButton = (node: NodeProps) => (
  <SignInButton
    name="ButtonApple"
    skin="ButtonDark"
    mark="textures/login/Apple"
    textKey="scene.loading.buttonApple"
    {...node}
  />
);

export const GuestButton = (node: NodeProps) => (
  <SignInButton
    name="ButtonGuest"
    skin="ButtonPrimary"
    mark={glyphPath('Person')}
    textKey="scene.loading.buttonGuest"
    {...node}
  />
);
