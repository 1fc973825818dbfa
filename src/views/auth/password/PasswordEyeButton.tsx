import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { toggleState } from '#/views/components/buttons/toggleState';

type Props = { isRevealed: boolean; color: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function PasswordEyeButton({ isRevealed, color, onPress, style }: Props) {
  const t = useTranslation();
  const Icon = isRevealed ? EyeOff : Eye;
  return (
    <AccessibleTouchable
      aria-label={t('global-user:login.passwordStrengthGroup.showPassword')}
      {...toggleState(isRevealed)}
      onPress={onPress}
      customWrapperStyle={[styles.button, style]}
    >
      <Icon size={22} color={color} aria-hidden />
    </AccessibleTouchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
