import { useEffect, useRef } from 'react';
import type { TextInput } from '#/views/components/form/TextInput';

/** The reference of a text field that takes the focus each time `isDue` turns true. */
export function useFocusWhen(isDue: boolean) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (isDue) field.current?.focus();
  }, [isDue]);
  return field;
}
