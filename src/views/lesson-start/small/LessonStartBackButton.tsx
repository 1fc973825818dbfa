import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { goBack } from '#/navigation/navigationService';
import { Touchable } from '#/views/components/buttons/Touchable';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';
import { hitslop } from '#/views/components/theme/accessibility';
import { white } from '#/views/components/theme/palette';

type Props = {
  Icon?: IconComponent;
  iconFill?: string;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const BackArrowIcon = lineIcon(ArrowLeft, { strokeWidth: 2.5 });

export function LessonStartBackButton({ Icon = BackArrowIcon, iconFill = white, iconStyle, style }: Props) {
  const t = useTranslation();
  const label = t('global-user:prev');
  return (
    <Touchable
      aria-label={label}
      accessibilityHint={label}
      hitSlop={hitslop}
      onPress={goBack}
      style={[styles.circle, style]}
    >
      <Icon fill={iconFill} style={[styles.icon, iconStyle]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#aaa',
  },
  icon: { width: 12, height: 12 },
});
