/*
 * Builds one news entry as a column: the sender's avatar beside a bubble with a byline, a text and
 * a reward button. The bubble's picture fills "Body", whose layout adds padding around the rows
 * inside. "FixedLabel" and "TextLabel" share one place and style, and the second starts hidden.
 */
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { AvatarFrame, BodyText, buttonSkin, Column, FitText, Image, Pressable, Row, sample, TextLooks } from '#kit';
import { ButtonLooks } from '../../team/buttons';
import { Bubble, Byline } from '../messages';

/**
 * The height also picks the button's skin and its looks, so change it here and not on the node.
 */
const BUTTON = { width: 250, height: 96 };
/**
 * The body is 880 wide, so its left edge is -440 and the texts start 30 inside it.
 */
const TEXTS_X = -410;
/**
 * From -410 a text reaches 140, and the reward button starts at 294 - 125 = 169, which leaves 29
 * between them.
 */
const TEXT = { align: 'left', fontSize: 42, x: TEXTS_X, width: 550 } as const;

/** Nodes without a height pin what hangs from them to their place in a column. */
export default (
  <Column name="NewsMessage" width={1020} spacing={0}>
    <node name="Sender">
      <AvatarFrame src={AssetsNames.getCharacterAvatarById(21)} x={-446} y={-66} size={112} />
    </node>
    <node name="Body" x={70} width={880}>
      <Bubble looks={['Theirs', 'Unseen', 'Captain', 'System']} />
      <Layout paddingTop={38} paddingBottom={42} />
      <Row name="Header" anchorX={0} x={TEXTS_X} height={56} spacing={14}>
        <Byline />
      </Row>
      <node name="Reward" x={294}>
        <Pressable skin={buttonSkin('primary', BUTTON.height)} press={{ glow: false }} y={-2} {...BUTTON}>
          <ButtonLooks kinds={['disabled', 'primary', 'secondary']} height={BUTTON.height} selected={1} />
          <Row y={4} spacing={4}>
            <Image src={AssetsNames.getPresentSmallGoodsIcon(GoodsType.STAMINA)} size={68} />
            <FitText look={TextLooks.button} text={sample('15')} fontSize={50} maxWidth={146} />
          </Row>
        </Pressable>
      </node>
      <BodyText name="FixedLabel" text={sample('Sent you a gift')} {...TEXT} />
      <BodyText name="TextLabel" text={sample('Everyone on the pitch at nine, please.')} {...TEXT} active={false} />
    </node>
  </Column>
);
