/*
 * Builds the duel's help screen as a layer that starts inactive, with two clips that fade the
 * whole layer in and out. The title and the instructions stand above the middle, and three empty
 * labels hang below it, one for each card slot. Slots 0, 1 and 2 land at x -340, 0 and 340, the
 * spacing of the cards, and a label's width of 304 leaves a gap of 36 to its neighbour.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { BodyText, Caption, Colors, Layer, NightBackground, Text, TextLooks, Title } from '#kit';
import { frame } from '../../../../animations/frame';
import { CARD_SPACING } from './measures';

/**
 * Keys both ends of the fade, so a clip starts from its own value and not from whatever opacity
 * the layer has at that moment.
 */
const fade = (name: string, from: number, to: number) =>
  new AnimationClip(name, {
    self: {
      opacity: [
        [0, from],
        [frame(5), to],
      ],
    },
  });

/** Leaves the middle to the player's cards, which lie on top of it. */
export const Help = () => (
  <Layer name="Help" active={false}>
    <Animation clips={[fade('HelpAppear', 0, 255), fade('HelpDisappear', 255, 0)]} />
    <NightBackground name="Backdrop" />
    <node name="TopContainer">
      <Title textKey="scene.game.duelMinigame.help.title" color={Colors.gold} fontSize={92} y={720} width={720} />
      <BodyText
        name="InstructionTop"
        textKey="scene.game.duelMinigame.help.instructionTop"
        y={570}
        width={1000}
        height={150}
      />
      <Text
        name="CardTypes"
        rich
        textKey="scene.game.duelMinigame.help.instructionCardType"
        fontSize={58}
        y={430}
        width={1040}
      />
      <BodyText
        name="InstructionBottom"
        textKey="scene.game.duelMinigame.help.instructionBottom"
        fontSize={40}
        y={310}
        width={1000}
        height={100}
      />
    </node>
    <node name="BottomContainer">
      {[0, 1, 2].map((slot) => (
        <Text
          name={`CardLabel_${slot}`}
          rich
          look={TextLooks.body}
          fontSize={34}
          anchorY={1}
          x={(slot - 1) * CARD_SPACING}
          y={-250}
          width={CARD_SPACING - 36}
        />
      ))}
      <Caption name="TapToContinue" textKey="tutorial.annotation.tapToContinue" fontSize={48} y={-780} width={900} />
    </node>
  </Layer>
);
