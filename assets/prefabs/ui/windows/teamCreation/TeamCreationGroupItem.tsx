/*
 * Builds one selectable grid item: a frame with plain and selected art, and a picture on top. The
 * two nested scales multiply, 1.05 * 0.37, to about 0.39.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Image, OneOf, Pressable } from '#kit';
import { teamPicture } from '../../team/marks';
import { ITEM_SIZE } from './foldGroups';

export default (
  <Pressable name="TeamCreationGroupItem" width={ITEM_SIZE} height={ITEM_SIZE}>
    <node name="Frame" width={ITEM_SIZE} height={ITEM_SIZE}>
      <OneOf of={[teamPicture('Item'), teamPicture('ItemSelected')]} sliced />
    </node>
    <node name="Picture" scale={1.05}>
      <Image src={AssetsNames.getTeamAvatarFrame(2)} scale={0.37} />
    </node>
  </Pressable>
);
