import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ResourceLoader } from '../../ResourceLoader';

const WEB_ADDRESS = /^https?:\/\//i;

/** A player's face: his own picture, a built-in character or the default one, framed while his premium time lasts. */
export class AvatarLoader extends ResourceLoader {
  static readonly DEFAULT_AVATAR = 'textures/DefaultAvatar';

  constructor(
    picture: Node,
    private readonly premiumFrame?: Node,
  ) {
    super(picture);
    this.setDefaultUrl(AvatarLoader.DEFAULT_AVATAR);
  }

  load(avatar?: AvatarVO | null): void {
    if (this.premiumFrame) this.premiumFrame.active = TimeUtils.currentTime() < (avatar?.premiumUntil ?? 0);
    if (!avatar) this.loadDefault();
    else if (!this.url || avatar.url !== this.url) this.loadPicture(avatar);
  }

  /** The face of somebody who is no player. */
  loadBuiltIn(path: string): void {
    if (this.premiumFrame) this.premiumFrame.active = false;
    this.loadResource(path);
  }

  override loadResource(path: string | null | undefined, remote = false): void {
    // A reused line shows nobody's face while the next one is on its way.
    if (path !== this.url)
      this.setPicture(BundleAssetsLoader.getAsset(AvatarLoader.DEFAULT_AVATAR, SpriteFrame), false);
    super.loadResource(path, remote);
  }

  private loadPicture({ url, skinId, fadeIn }: AvatarVO): void {
    this._hasFadeInAnimation = fadeIn;
    // Addresses come from other players: anything but a web address counts as a failed download.
    if (url && WEB_ADDRESS.test(url)) this.loadResource(url, true);
    else if (!url && skinId) this.loadResource(AssetsNames.getCharacterAvatarById(skinId));
    else this.loadDefault();
  }
}
