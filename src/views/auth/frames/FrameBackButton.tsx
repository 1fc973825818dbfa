import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AccessibleTouchable } from '#/views/components/buttons/AccessibleTouchable';

type Props = {
  onPress: () => void;
  color?: string;
  backgroundColor?: string;
  /** From the top and the left edge. */
  inset: number;
};

export function FrameBackButton({ onPress, color, backgroundColor, inset }: Props) {
  const t = useTranslation();
  return (
    <AccessibleTouchable
      aria-label={t('global-user:prev')}
      accessibilityHint={t('global-user:prev')}
      onPress={onPress}
      customWrapperStyle={[styles.target, { top: inset, left: inset }]}
    >
      <View style={[styles.square, { backgroundColor }]}>
        <ArrowLeft size={18} strokeWidth={2.5} color={color} aria-hidden />
      </View>
    </AccessibleTouchable>
  );
}

const styles = StyleSheet.create({
  target: { position: 'absolute', zIndex: 1 },
  square: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
});
