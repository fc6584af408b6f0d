import { BodyText, Caption, Column, Pressable, PrimaryButton, WindowFrame } from '#kit';

const Link = ({ name, text }: { name: string; text: string }) => (
  <Pressable name={name} skin="Row" width={860} height={170}>
    <BodyText text={text} width={790} height={130} fontSize={42} lineHeight={52} />
  </Pressable>
);

const notice = (font: string) => `Copyright (c) 2023, The Barlow Project Authors,\nwith Reserved Font Name ${font}.`;

const ATTRIBUTION = 'Flags: Twemoji (CC BY 4.0). Emblem symbols: game-icons.net (CC BY 3.0).';

export default (
  <WindowFrame name="CreditsWindow" title={{ textKey: 'popup.settings.credits' }} closable height={1060}>
    <Column y={82} width={860} spacing={20}>
      <Link name="BarlowCondensed-Bold" text={notice('Barlow Condensed-Bold')} />
      <Link name="BarlowCondensed-SemiBold" text={notice('Barlow Condensed-Semi Bold')} />
      <Link name="FontLicense" text="This Font Software is licensed under the SIL Open Font License, Version 1.1." />
    </Column>
    <Caption name="Attribution" text={ATTRIBUTION} y={-256} width={860} height={80} fontSize={30} lineHeight={38} />
    <PrimaryButton name="CloseButtonBig" textKey="window.general.closeButton" y={-400} width={600} />
  </WindowFrame>
);
