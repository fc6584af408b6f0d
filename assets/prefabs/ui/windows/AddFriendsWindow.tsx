/*
 * Lays out the popup that invites the player to add friends, with a picture, a text, a reward line
 * and one button.
 */
import { BodyText, Colors, Image, LightBurst, PrimaryButton, Row, Text, TextLooks, Well, WindowFrame } from '#kit';

/**
 * The reward row and the well behind it are siblings, so their shared y of -290 must change in
 * both.
 */
export default (
  <WindowFrame name="AddFriendsWindow" title={{ textKey: 'popup.addFriends.title' }} height={1240} closable>
    <LightBurst y={90} size={760} />
    <BodyText name="Text" textKey="popup.addFriends.text" y={396} width={840} height={140} fontSize={54} />
    <Image src="textures/social/Friends" y={70} />
    <Well y={-290} width={820} height={140} />
    <Row name="RewardLayout" y={-290} spacing={14}>
      <Text look={TextLooks.title} text="-" color={Colors.gold} />
      <Image size={96} />
      <Text name="PerFriend" look={TextLooks.title} textKey="popup.addFriends.rewardText" fontSize={56} />
    </Row>
    <PrimaryButton textKey="popup.addFriends.button" y={-476} width={820} height={134} />
  </WindowFrame>
);
