/*
 * Lists the font and picture credits as pressable rows in a closable window. The texts are
 * literals, not text keys.
 */
import { BodyText, Column, Pressable, PrimaryButton, WindowFrame } from '#kit';

const Link = ({ name, text }: { name: string; text: string }) => (
  <Pressable name={name} skin="Row" width={860} height={170}>
    <BodyText text={text} width={790} height={130} fontSize={42} lineHeight={52} />
  </Pressable>
);

/**
 * The break makes two lines, which at a line height of 52 take 104 of the 130 that a link's text
 * has.
 */
const notice = (font: string) => `Copyright (c) 2023, The Barlow Project Authors,\nwith Reserved Font Name ${font}.`;

/**
 * Three breaks make four lines. At a line height of 42 they take 168 of the 170 given below, so a
 * fifth line needs a taller row.
 */
const PICTURES =
  'Flags: Twemoji by Twitter, Inc. and other contributors, CC BY 4.0.\n' +
  'Emblem symbols, edged and shaded: Game Icons\nby Lorc, Delapouite and others, CC BY 3.0.\n' +
  'See all works and licences';

/**
 * Three links of 170 with two gaps of 20 take 550, from 447 down to -103 around y 172. The
 * Licenses row starts at -123, which keeps the same gap of 20.
 */
export default (
  <WindowFrame name="CreditsWindow" title={{ textKey: 'popup.settings.credits' }} closable height={1240}>
    <Column y={172} width={860} spacing={20}>
      <Link name="BarlowCondensed-Bold" text={notice('Barlow Condensed-Bold')} />
      <Link name="BarlowCondensed-SemiBold" text={notice('Barlow Condensed-Semi Bold')} />
      <Link name="FontLicense" text="This Font Software is licensed under the SIL Open Font License, Version 1.1." />
    </Column>
    <Pressable name="Licenses" skin="Row" y={-228} width={860} height={210}>
      <BodyText text={PICTURES} width={790} height={170} fontSize={34} lineHeight={42} />
    </Pressable>
    <PrimaryButton name="CloseButtonBig" textKey="window.general.closeButton" y={-480} width={600} />
  </WindowFrame>
);
