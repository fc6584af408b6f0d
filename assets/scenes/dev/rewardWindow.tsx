/*
 * A closable window, hidden at first, that presents a new level with three rewards and a button to
 * collect them. The amounts are fixed texts.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import { BodyText, Headline, Image, iconPath, LightBurst, PrimaryButton, RewardEntry, Row, WindowFrame } from '#kit';

/**
 * The burst has to stay ahead of the trophy, which is drawn over it at nearly the same centre.
 */
export const rewardWindow = (
  <WindowFrame name="Window" active={false} height={1120} closable>
    <LightBurst y={340} />
    <Image src={iconPath('Trophy')} y={350} size={320} />
    <Headline y={100} text="LEVEL 12!" />
    <BodyText y={-14} width={860} text="Stronger shots, more gold from every goal." />
    <Row y={-180} spacing={34}>
      <RewardEntry name="Gold" goods={GoodsType.GOLD} text="+50" />
      <RewardEntry name="Energy" goods={GoodsType.STAMINA} text="+20" />
      <RewardEntry name="XP" goods={GoodsType.EXPERIENCE} text="+1" />
    </Row>
    <PrimaryButton name="Collect" y={-386} width={640} text="COLLECT" />
  </WindowFrame>
);
