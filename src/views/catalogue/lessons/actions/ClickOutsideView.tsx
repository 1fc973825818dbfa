/*
 * Wraps a View whose ref lets useClickOutside tell outside presses apart; disableClickOutside
 * turns the callback off.
 */
import { View, type ViewProps } from 'react-native';
import { useClickOutside } from '#/views/components/hooks/useClickOutside';

type Props = ViewProps & { onClickOutside: () => void; disableClickOutside?: boolean };

export function ClickOutsideView({ onClickOutside, disableClickOutside, ...props }: Props) {
  const { ref } = useClickOutside({ enable: !disableClickOutside, callback: onClickOutside });
  return <View {...props} ref={ref} />;
}
