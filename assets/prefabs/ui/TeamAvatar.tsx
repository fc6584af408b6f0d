/*
 * A team's emblem: pattern and symbol on a coloured ground, cut to shape by an image mask, with
 * the frame around them. The frame stands outside the mask so that it is not cut itself. Mask and
 * frame must be of the same number, here 2, to fit each other.
 */
import { Mask } from '#engine/2d/Mask';
import { picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Colors, EMBLEM_SIZE, Fill, Image } from '#kit';

const BOX = { width: EMBLEM_SIZE, height: EMBLEM_SIZE };

export default (
  <node {...BOX}>
    <node name="ContentMask" {...BOX}>
      <Mask type="image" spriteFrame={picture(AssetsNames.getTeamAvatarFrameMask(2))} />
      <Fill name="Content" {...BOX} y={10} color={Colors.red}>
        <Image name="Pattern" src={AssetsNames.getTeamAvatarPattern(1)} />
        <Image name="Symbol" src={AssetsNames.getTeamAvatarSymbol(2)} color={Colors.gold} />
      </Fill>
    </node>
    <Image name="Frame" src={AssetsNames.getTeamAvatarFrame(2)} />
  </node>
);
