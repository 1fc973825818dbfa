/*
 * Shows a cross in a full-size touch target that runs the given handler, or navigates back when
 * there is none. The translated label serves as both the accessible name and the hint.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { goBack } from '#/navigation/navigationService';
import { CloseIcon } from '../icons/CloseIcon';
import { AccessibleTouchable } from './AccessibleTouchable';

type Props = {
  design: { readonly mainColor?: string };
  /** Without it, the button goes back. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function CloseButton({ design, onPress = goBack, style }: Props) {
  const t = useTranslation();
  const label = t('global-user:terminate');
  // The handler is called without arguments, so the press event never reaches `goBack` or the
  // caller's function.
  return (
    <AccessibleTouchable
      accessibilityLabel={label}
      accessibilityHint={label}
      onPress={() => onPress()}
      customWrapperStyle={[styles.button, style]}
    >
      <CloseIcon fill={design.mainColor} style={styles.icon} />
    </AccessibleTouchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  icon: { width: 19, height: 19 },
});
