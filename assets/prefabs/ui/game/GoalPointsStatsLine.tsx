/*
 * One line of a ranking: place, card, name and points. Only the photo and the card's back are
 * inside `Avatar`; the frame and the premium mark are its siblings.
 */
import { Figure, Image, ListRow, Name, sample } from '#kit';
import { CardBack, CardFrame, CardPremium, PHOTO } from './playerCard';

/**
 * Given to all three parts of the card, which would come apart if one were moved alone.
 */
const CARD_X = -200;

export default (
  <ListRow width={720} height={124}>
    <Figure name="PositionLabel" text={sample('1.')} x={-306} />
    <node name="Avatar" x={CARD_X}>
      <CardBack />
      <Image name="Sprite" {...PHOTO} />
    </node>
    <CardFrame name="AvatarFrame" x={CARD_X} />
    <CardPremium x={CARD_X} />
    <Name text={sample('Mila')} align="left" x={-128} width={300} />
    <Figure name="ScoreLabel" text={sample('1 250')} align="right" x={330} width={140} decisive />
  </ListRow>
);
