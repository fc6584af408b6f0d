/*
 * Explains the penalty match in four rows, each with a picture and a phrase, built from one table.
 */
import { Colors, Column, Image, ListRow, Text, Well, WindowFrame } from '#kit';
import { PENALTY_ROOM } from '../lobby/match/eventCards';
import { CloseBigButton, matchArt } from '../lobby/match/parts';

/**
 * The first item names both the row and its picture, the second ends the text key: infoDef002
 * becomes scene.lobby.penaltyMatch.infoDef002.
 */
const HINTS = [
  ['HintDirection', 'infoShoot001'],
  ['HintStrength', 'infoShoot002'],
  ['HintDefend', 'infoDef001'],
  ['HintSaved', 'infoDef002'],
] as const;

/**
 * Four rows of 216 with three gaps of 20 take 924 of the well's 980. A fifth would need 1160 and
 * run out of it.
 */
export default (
  <WindowFrame width={980} height={1440} title={{ textKey: PENALTY_ROOM.title }} closable>
    <Text name="SubTitle" textKey={PENALTY_ROOM.subTitle} y={552} width={800} color={Colors.green} />
    <Well name="InfoField" y={0} width={920} height={980}>
      <Column width={880} spacing={20}>
        {HINTS.map(([art, phrase]) => (
          <ListRow name={art} width={872} height={216}>
            <Image src={matchArt(art)} x={-276} />
            <Text
              textKey={`scene.lobby.penaltyMatch.${phrase}`}
              align="left"
              x={-110}
              fontSize={50}
              width={510}
              height={180}
            />
          </ListRow>
        ))}
      </Column>
    </Well>
    <CloseBigButton textKey="window.general.closeButton" y={-602} />
  </WindowFrame>
);
