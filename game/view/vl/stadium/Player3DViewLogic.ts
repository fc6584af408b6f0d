/*
 * Names the footballer's clips for duels, strikes and saves, and dresses the model in a uniform.
 * Dressing works on the materials of the ordinary and the mirrored meshes together: one mask
 * texture is chosen by the uniform and shared by them, then the colours are painted on. The
 * portrait goes to a separate component.
 */
import { Texture } from '#engine/assets/Texture';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { LookComponent } from '#game/view/component/LookComponent';
import { Abstract3DAnimatedViewLogic } from './Abstract3DAnimatedViewLogic';
import { paintUniform } from './paintUniform';

export class Player3DViewLogic extends Abstract3DAnimatedViewLogic {
  static readonly ANIMATION_INTRO = 'duelIntro';
  static readonly ANIMATION_SLOWOUT = 'duelSlowout';
  static readonly ANIMATION_SHOT = 'duelShot';
  static readonly ANIMATION_SHOT_DEF_WIN = 'duelShotDefWin';
  static readonly ANIMATION_SHOT_DEF_FAIL = 'duelShotDefFail';
  static readonly ANIMATION_PASS = 'duelPass';
  static readonly ANIMATION_PASS_ASSIST = 'duelPassAssist';
  static readonly ANIMATION_PASS_DEF_WIN = 'duelPassDefWin';
  static readonly ANIMATION_PASS_DEF_FAIL = 'duelPassDefFail';
  static readonly ANIMATION_DRIBBLE = 'duelDribble';
  static readonly ANIMATION_DRIBBLE_DEF_WIN = 'duelDribbleDefWin';
  static readonly ANIMATION_DRIBBLE_DEF_FAIL = 'duelDribbleDefFail';

  static readonly ANIMATION_STRIKE = 'simpleStrike';
  static readonly ANIMATION_GOALKEEPER_DEFLECTION_SIDE_1 = 'simpleDeflectionSide1';
  static readonly ANIMATION_GOALKEEPER_DEFLECTION_SIDE_2 = 'simpleDeflectionSide2';
  static readonly ANIMATION_GOALKEEPER_DEFLECTION_CENTER = 'simpleDeflectionCenter';

  static readonly ANIMATION_GOALKEEPER_IDLE = 'simpleIdle';
  /**
   * The same clip as the goalkeeper's, under a constant of its own, so changing one does not
   * change the other.
   */
  static readonly ANIMATION_STRIKER_IDLE = 'simpleIdle';
  static readonly ANIMATION_STRIKE_SLOW_MOTION = 'simpleStrikeSlowTime';

  protected readonly mainMeshes = ['Player_v4', 'GoalkeeperGloves'];
  protected readonly flippedViews = ['Player_v4_RN', 'GoalkeeperGloves_RN'];

  setData(data: Player3DVO | null | undefined): void {
    // No data leaves the model as it was, including the look of a player set earlier.
    if (!data) return;
    const mask = BundleAssetsLoader.getAsset(AssetsNames.getPlayerMasks(data.uniform), Texture);
    // Hidden mirror meshes are painted too; otherwise a flip after this call would show the old
    // uniform.
    for (const material of this.variants) {
      material.setProperty('maskTexture', mask);
      paintUniform(material, data.colors);
    }
    // Without a portrait the earlier one stays, and the node need not have a look component.
    if (data.portrait) this.viewData.requireComponent(LookComponent).portrait = data.portrait;
  }
}
