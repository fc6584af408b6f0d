/*
 * Dresses one player node and gives the scene the two world points it needs, one for the target
 * button and one for the ball. setData supplies the picture and the uniform, while the fade clip
 * turns the player into a silhouette until restoreFade winds it back.
 */
import { Sprite } from '#engine/2d/Sprite';
import { Animation } from '#engine/animation/Animation';
import { Material } from '#engine/assets/Material';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { Vec3 } from '#engine/math/Vec3';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { PassPlayerVO } from '#game/model/minigame/pass/vo/PassPlayerVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { paintedCopy } from '#game/view/vl/stadium/paintUniform';

const FADE_CLIP = 'PlayerFadeIn';

/** A team-mate to whom the ball can be passed. */
export class PassPlayerViewLogic extends ViewLogic {
  id: number | undefined;

  private readonly animation = this.viewData.requireComponent(Animation);

  get active(): boolean {
    return this.viewData.active;
  }
  set active(value: boolean) {
    this.viewData.active = value;
  }

  setData({ id, uniform, colors, portrait }: PassPlayerVO): void {
    this.id = id;
    // The names are in the same order as the variables they fill, so the two lists must be changed
    // together.
    const [sprite, silhouette] = ['Player', 'Silhouette'].map((name) =>
      this.viewData.requireComponent(Sprite, `Player/${name}`),
    );
    const picture = portrait && BundleAssetsLoader.getAsset(AssetsNames.getFlatPlayer(portrait), SpriteFrame);
    // Both sprites take the same picture, so the silhouette matches the player's outline. Without
    // a portrait, or when its asset is not found, they keep the pictures they have.
    if (picture) sprite.spriteFrame = silhouette.spriteFrame = picture;
    const skin = BundleAssetsLoader.getAsset(AssetsNames.getPassMinigamePlayerMaterial(uniform), Material);
    // If no material is found for the uniform, the sprite's present one is painted instead.
    sprite.material = paintedCopy(skin ?? sprite.material, colors);
  }

  /** It is his silhouette that fades in. */
  createFadeInAnimation(): ViewAction {
    return playClip(this.animation, FADE_CLIP);
  }

  restoreFade(): void {
    // Stopped first, so that a fade still running does not write over the pose.
    this.animation.stop();
    this.animation.pose(FADE_CLIP, 0);
  }

  getUITargetWorldPosition(): Vec3 {
    return this.viewData.require('Target').worldPosition;
  }

  getBallTargetWorldPosition(): Vec3 {
    return this.viewData.require('BallTarget').worldPosition;
  }
}
