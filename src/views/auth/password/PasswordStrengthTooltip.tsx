import Info from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';
import { PasswordStrengthModal } from './PasswordStrengthModal';

type Props = { password?: string; mainColor?: string; tooltipStyle?: StyleProp<ViewStyle> };

/** The button that opens the list of password rules. */
export function PasswordStrengthTooltip({ password, mainColor, tooltipStyle }: Props) {
  const t = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <AccessibleTouchable
        aria-label={t('global-user:accessibilityLabel.login.passwordRules')}
        onPress={() => setIsOpen(true)}
        customWrapperStyle={[styles.button, tooltipStyle]}
      >
        <Info size={22} color={mainColor} aria-hidden />
      </AccessibleTouchable>
      <PasswordStrengthModal
        label={t('global-user:login.passwordStrengthGroup.title')}
        password={password}
        visible={isOpen}
        onModalClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
