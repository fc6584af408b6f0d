/*
 * Names the ball's clips and puts the chosen skin on it. The clips are played through the base
 * class, while the skin goes to the ordinary and the mirrored mesh together, so that a flip does
 * not change the look.
 */
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import type { Ball3DVO } from '#game/model/stadium/vo/Ball3DVO';
import { GoldenSkinLoader } from '../goldenBoot/GoldenSkinLoader';
import { Abstract3DAnimatedViewLogic } from './Abstract3DAnimatedViewLogic';

export class Ball3DViewLogic extends Abstract3DAnimatedViewLogic {
  static readonly ANIMATION_INTRO = 'duelIntro';
  /**
   * Written with a capital O, unlike the player's 'duelSlowout', so the two constants cannot stand
   * in for each other.
   */
  static readonly ANIMATION_SLOWOUT = 'duelSlowOut';
  static readonly ANIMATION_SHOT = 'duelShot';
  static readonly ANIMATION_SHOT_DEF_WIN = 'duelShotDefWin';
  static readonly ANIMATION_PASS = 'duelPass';
  static readonly ANIMATION_PASS_DEF_WIN = 'duelPassDefWin';
  static readonly ANIMATION_DRIBBLE = 'duelDribble';
  static readonly ANIMATION_DRIBBLE_DEF_WIN = 'duelDribbleDefWin';

  static readonly ANIMATION_PENALTY_SIDE_SUCCESS = 'simpleGoalSide';
  static readonly ANIMATION_PENALTY_CENTER_SUCCESS = 'simpleGoalCenter';
  static readonly ANIMATION_PENALTY_SIDE_FAIL = 'simpleDeflectionSide';
  static readonly ANIMATION_PENALTY_CENTER_FAIL = 'simpleDeflectionCenter';
  static readonly ANIMATION_PENALTY_APPEAR = 'penaltyAppear';

  static readonly ANIMATION_DAILY_BONUS_INTRO = 'dailyIntro';
  /** Followed by the name of the target's node. */
  static readonly ANIMATION_TARGET_STRIKE_PREFIX = 'daily';

  /**
   * Both lists have to stay above the skin loader: its initialiser goes through meshPaths, which
   * spreads them, and spreading a list that is still undefined would throw.
   */
  protected readonly mainMeshes = ['ballFullUV_geo'];
  protected readonly flippedViews = ['ballFullUV_RN_geo'];
  private readonly skinLoader = new GoldenSkinLoader(
    GoldenSkinItem.GOLDEN_BALL,
    GoldenSkinViewType.TEXTURE_3D,
    ...this.findAll(this.meshPaths),
  );

  setData({ skin }: Ball3DVO): void {
    this.skinLoader.loadSkin(skin);
  }
}
