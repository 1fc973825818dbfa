import { Platform } from 'react-native';

/** Props for a view that answers to these keys of a browser's keyboard, which then don't scroll the page. */
export function onKeys(actions: Readonly<Record<string, () => void>>) {
  const onKeyDown = (event: { key: string; preventDefault(): void }) => {
    const action = actions[event.key];
    if (!action) return;
    event.preventDefault();
    action();
  };
  return Platform.OS === 'web' ? { onKeyDown } : undefined;
}
