import type { PassMinigameOptionVO } from '#game/model/minigame/vo/PassMinigameOptionVO';

/** What lay behind one team-mate. */
export type PassOptionRewardVO = PassMinigameOptionVO;
