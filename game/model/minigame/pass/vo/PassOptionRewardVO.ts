import type { PassMinigameOptionVO } from './PassMinigameOptionVO';

/** What lay behind one team-mate. */
export type PassOptionRewardVO = PassMinigameOptionVO;
