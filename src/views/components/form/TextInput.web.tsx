import type { ComponentProps } from 'react';
// biome-ignore lint/style/noRestrictedImports: This is where the others get it from.
import { TextInput as Field } from 'react-native';

/** Lets go of the focus at Enter only where that closes a phone's keyboard. Elsewhere the next letters would be lost. */
export function TextInput(props: ComponentProps<typeof Field>) {
  const hasMouse = matchMedia('(hover: hover)').matches;
  return <Field blurOnSubmit={hasMouse ? false : undefined} {...props} />;
}
