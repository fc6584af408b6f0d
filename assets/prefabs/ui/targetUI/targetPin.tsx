import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Image, Pressable, type PressableProps } from '#kit';

export const PIN_SIZE = 180;
/** The pin's hollow. */
export const PIN_SIGN = { y: 12, size: 96 } as const;

/** A button that points down at what can be picked. Its children are its sign; by default a ball. */
export const TargetPin = ({ children, ...node }: PressableProps) => (
  <Pressable name="Target" width={PIN_SIZE} height={PIN_SIZE} {...node}>
    <Image name="Pin" src="textures/minigame/pass/Pin" size={PIN_SIZE} />
    {children ?? <Image src={AssetsNames.COMMON_SKIN_BALL_MINIGAME} {...PIN_SIGN} />}
  </Pressable>
);
