import { ListRow, Pressable, sample, TeamLogo, Text } from '#kit';

/** Ten of these fill the dropdown; with more, it scrolls. */
export default (
  <Pressable name="" width={380} height={100}>
    <ListRow name="Background" width={364} height={86} />
    <Text text={sample('GROUP A')} align="left" x={-154} width={230} />
    <TeamLogo name="Avatar" x={130} size={68} />
  </Pressable>
);
