import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { Touchable } from '#/views/components/buttons/Touchable';
import { veil70 } from '#/views/components/theme/palette';

export function LoginBackArrow({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  return (
    <Touchable
      testID="login.arrowback"
      aria-label={t('global-user:back')}
      hitSlop={9}
      onPress={onPress}
      style={styles.button}
    >
      <ArrowLeft size={15} strokeWidth={3} color="#757575" aria-hidden />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 16,
    left: 12,
    zIndex: 1,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: veil70,
  },
});
