import { Sprite } from '#engine/2d/Sprite';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Image, Pressable } from '#kit';
import { ITEM_SIZE, States } from './foldGroups';

export default (
  <Pressable name="TeamCreationGroupItem" width={ITEM_SIZE} height={ITEM_SIZE}>
    <node name="Frame" width={ITEM_SIZE} height={ITEM_SIZE}>
      <Sprite type="sliced" />
      <States of={['Item', 'ItemSelected']} />
    </node>
    <Image src={AssetsNames.getTeamAvatarFrame(2)} scale={0.37} />
  </Pressable>
);
