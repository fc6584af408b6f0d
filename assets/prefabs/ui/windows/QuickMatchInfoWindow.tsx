/*
 * Explains the rules of the quick match in four bullet lines under its picture and title.
 */
import { Column, Image, LightBurst, sample, Title, Well, WindowFrame } from '#kit';
import { QUICK_MATCH } from '../lobby/match/eventCards';
import { CloseBigButton } from '../lobby/match/parts';
import { BulletLine } from './matchInfo/bulletLine';

/**
 * The picture spans y 430 to 710 while the frame ends at 630, so it stands 80 out of the top. The
 * third line is rich text: its img tag names a picture in the atlas given beside it, so the two
 * must match.
 */
export default (
  <WindowFrame width={980} height={1260} closable>
    <LightBurst y={560} size={640} />
    <Image src={QUICK_MATCH.art} y={570} size={280} />
    <Title textKey={QUICK_MATCH.title} y={380} fontSize={88} width={860} />
    <Well y={-50} width={920} height={700} />
    <Column name="Lines" y={-50} width={890} spacing={22}>
      <BulletLine name="Line1" textKey="popup.quickMatchInfo.line001" />
      <BulletLine name="Line2" textKey="popup.quickMatchInfo.line002" />
      <BulletLine
        name="Line3"
        rich
        imageAtlas="textures/quickMatch/AutoAtlas"
        text={sample("SCORE AT LEAST 30 <img src='ballIco48' /> TO BE QUALIFIED FOR REWARD.")}
      />
      <BulletLine name="Line4" textKey="popup.quickMatchInfo.line004" />
    </Column>
    <CloseBigButton textKey="popup.quickMatch.closeButton" y={-512} />
  </WindowFrame>
);
