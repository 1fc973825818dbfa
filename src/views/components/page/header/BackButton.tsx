/*
 * Shows an arrow that goes back, or does what `onPress` says, in a touch area of 50 by 50.
 * `BackHeader` and `HeaderBar` hand their own optional handler straight through: when that is
 * undefined, the default `goBack` applies.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { goBack } from '#/navigation/navigationService';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { lineIcon } from '#/views/components/icons/icon';

type Props = { onPress?: () => void; color?: string; style?: StyleProp<ViewStyle> };

const BackIcon = lineIcon(ArrowLeft);

export function BackButton({ onPress = goBack, color, style }: Props) {
  const t = useTranslation();
  const label = t('global-user:prev');
  // The press event is dropped on the way, so neither `goBack` nor a caller's handler receives it
  // as an argument.
  return (
    <AccessibleTouchable
      accessibilityLabel={label}
      accessibilityHint={label}
      onPress={() => onPress()}
      customWrapperStyle={[styles.button, style]}
    >
      <BackIcon fill={color} style={styles.icon} />
    </AccessibleTouchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  // The arrow itself, inside the margins of its drawing, measures 17.
  icon: { width: 25, height: 25 },
});
