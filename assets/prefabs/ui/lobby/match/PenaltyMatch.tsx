/*
 * Completes the penalty room's full card with a button for the player's rank, the multiplier and
 * the play button with its energy price.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import { FitText, GoodsIcon, Pressable, sample, Text, TextLooks } from '#kit';
import { BUTTONS_Y, EventButton, EventCard, PENALTY_ROOM } from './eventCards';
import { PenaltyMultiplier } from './penaltyMultiplier';

/**
 * Rank and energy show a dash until real values are set. Both button and multiplier use
 * `BUTTONS_Y` to stay in one row.
 */
export default (
  <EventCard look={PENALTY_ROOM}>
    <Pressable name="LeaderboardButton" skin="ButtonSecondary" x={-70} y={BUTTONS_Y} width={150} height={118}>
      <Text look={TextLooks.button} textKey="scene.lobby.leaderboard.headerRank" y={30} fontSize={28} width={120} />
      <Text name="RankValue" look={TextLooks.button} text="-" y={-12} fontSize={52} width={120} />
    </Pressable>
    <PenaltyMultiplier x={94} y={BUTTONS_Y} />
    <EventButton text={sample('PLAY')}>
      <GoodsIcon name="PlayIcon" goods={GoodsType.STAMINA} size={54} />
      <FitText name="Energy" look={TextLooks.button} text="-" fontSize={54} maxWidth={60} />
    </EventButton>
  </EventCard>
);
