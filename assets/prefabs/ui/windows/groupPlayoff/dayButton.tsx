import { Caption, Colors, Pressable, Surface, sample, Text, TextLooks } from '#kit';

interface DayTexts {
  top: string;
  main: string;
}

const State = ({ top, main, chosen = false }: DayTexts & { chosen?: boolean }) => (
  <Surface
    name={chosen ? 'Active' : 'Normal'}
    skin={chosen ? 'TabActive' : 'TabInactive'}
    width={259}
    height={120}
    active={!chosen}
  >
    <Caption
      name="TopLabel"
      text={sample(top)}
      y={28}
      fontSize={32}
      width={220}
      color={chosen ? Colors.white : undefined}
    />
    <Text
      name="MainLabel"
      look={TextLooks.button}
      text={sample(main)}
      y={-18}
      fontSize={48}
      width={220}
      color={chosen ? undefined : Colors.text}
    />
  </Surface>
);

/** The row of days scrolls by 275 a day, so the gap to the next one is part of it. */
export const DayButton = (texts: DayTexts) => (
  <Pressable name="" width={275} height={132}>
    <State {...texts} />
    <State {...texts} chosen />
  </Pressable>
);
