/** Paths of sounds, without file ending. */
export const AudioAssetsNames = {
  ACTION_BALL_LOSS: 'audio/ActionBallLoss',
  ACTION_GATE_SHOT: 'audio/ActionGateShot',
  ACTION_PASS_THE_BALL: 'audio/ActionPassTheBall',
  ACTION_TACKLE: 'audio/ActionTackle',
  GET_GOODS_ANIMATION: 'audio/GetGoodsAnimation',
  GET_STAMINA_ANIMATION: 'audio/GetStaminaAnimation',
  MINIGAME_STADIUM_SUCCESS: 'audio/MinigameStadiumSuccess',
  MINIGAME_STADIUM_FAIL: 'audio/MinigameStadiumFail',
  MINIGAME_STADIUM_LOOP: 'audio/MinigameStadiumLoop',
  GATE_SHOT_START: 'audio/GateShotStartWhistle',
  PASS_STADIUM_LOOP: 'audio/pass/PassMainEnv',
  PASS_STADIUM_FAIL: 'audio/pass/PassMiss',
  DUEL_TICK: 'audio/duel/Tick',
  DUEL_CARD_WHOOSH: 'audio/duel/CardWhoosh',
  DUEL_BLAST: 'audio/duel/Blast',
  DUEL_WON: 'audio/duel/Won',
  DUEL_LOST: 'audio/duel/Lost',
  CARD_FLIP: 'audio/CardFlip',
  CARD_ANTICIPATION: 'audio/CardAnticipation',
  SLOT_MERGE: 'audio/SlotMerge',
  STADIUM_LOOP: 'audio/StadiumLoop',
  LEVEL_UP_WINDOW: 'audio/ui/LevelUp',
  TAP_BUTTON: 'audio/ui/tap_btn',

  /** Kick sounds are numbered from 1 to this count. */
  COUNT_KICK_SOUND: 2,

  // The index starts at 1 and is not checked: with COUNT_KICK_SOUND at 2, only 1 and 2 are meant,
  // and 0 would ask for 'PlayerKick_0'.
  getPlayerKickSound: (index: number) => `audio/PlayerKick_${index}`,
  // The symbol goes in unchanged, case included.
  getSlotCombinationSound: (symbol: string) => `audio/slot/Slot_${symbol}`,
  // The loose comparison catches both null and undefined, and leaves 0 as a real stage,
  // 'PassStage_0'. The written return type is needed: the object refers to itself here, and
  // inferring the type would go in a circle.
  getPassStadiumLoopByStage: (stage?: number | null): string =>
    stage == null ? AudioAssetsNames.MINIGAME_STADIUM_LOOP : `audio/pass/PassStage_${stage}`,
} as const;
