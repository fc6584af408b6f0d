/*
 * Builds a text box from a skinned surface and two labels that share one area, one for the typed
 * text and one for the hint. The `EditBox` finds them by child name, so those names must match its
 * references.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { componentAt } from '#engine/prefab/refs';
import { EditBox } from '#engine/text/EditBox';
import { Label } from '#engine/text/Label';
import type { InputMode } from '#engine/text/TextInput';
import { Surface } from './surfaces';
import { Text, type Wording } from './text';
import { Colors } from './theme';

interface InputFieldProps extends NodeProps {
  placeholder?: Wording;
  inputMode?: InputMode;
  maxLength?: number;
  fontSize?: number;
  align?: 'left' | 'center';
}

/** Carries an `EditBox`; its children are "Text" and "Placeholder". */
export function InputField(props: InputFieldProps) {
  const { placeholder, inputMode, maxLength, fontSize = 52, align = 'left', children, ...rest } = props;
  // Taken out here because the labels are measured from them too; what stays in `node` can replace
  // the surface's name.
  const { width = 720, height = 112, ...node } = rest;
  // The default 720 by 112 box gives both labels 656 by 80.
  const area = {
    anchorX: 0.5,
    width: width - 64,
    height: height - 32,
    fontSize,
    align,
    verticalAlign: inputMode === 'multiline' ? 'top' : 'center',
  } as const;
  return (
    <Surface name="EditBox" skin="Input" width={width} height={height} {...node}>
      <EditBox
        inputMode={inputMode}
        maxLength={maxLength}
        textLabel={componentAt('Text', Label)}
        placeholderLabel={componentAt('Placeholder', Label)}
      />
      <Text name="Placeholder" color={Colors.placeholder} {...area} {...placeholder} />
      <Text name="Text" {...area} />
      {children}
    </Surface>
  );
}
