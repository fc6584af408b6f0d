import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Image } from './pictures';
import { BodyText, type Wording } from './text';
import { Colors } from './theme';

/** Stands in for a list that has no lines: a faint picture over a few words. */
export const EmptyNote = ({ icon, textKey, ...node }: NodeProps & Pick<Wording, 'textKey'> & { icon: string }) => (
  <node {...node}>
    <Image src={icon} y={110} size={260} color={Colors.muted} opacity={130} />
    <BodyText textKey={textKey} y={-100} width={860} height={130} />
  </node>
);
