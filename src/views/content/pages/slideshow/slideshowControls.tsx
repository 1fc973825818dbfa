import ArrowRight from 'lucide-react-native/icons/arrow-right';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Undo2 from 'lucide-react-native/icons/undo-2';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { RoundedButton, type RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';

const PrevIcon = lineIcon(ChevronLeft, { strokeWidth: 3 });
const NextIcon = lineIcon(ChevronRight, { strokeWidth: 3 });
const ReturnIcon = lineIcon(Undo2, { strokeWidth: 3 });
const GoOnIcon = lineIcon(ArrowRight, { strokeWidth: 3 });

type PaginatorProps = { isPortrait: boolean; isFirst: boolean; onPrev: () => void; onNext: () => void };

/** Two buttons, and behind them the whole picture, which does the same for a finger. */
export function SlideshowPaginator({ isPortrait, isFirst, onPrev, onNext }: PaginatorProps) {
  return (
    <>
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.row]}>
        <Pressable testID="slide-back" tabIndex={-1} style={styles.backZone} onPress={onPrev} />
        <Pressable testID="slide-forward" tabIndex={-1} style={styles.forwardZone} onPress={onNext} />
      </View>
      <View style={[styles.row, styles.buttons, isPortrait ? styles.below : styles.beside]}>
        <StepButton way="prev" Icon={PrevIcon} disabled={isFirst} disabledStyle={styles.unseen} onPress={onPrev} />
        <StepButton way="next" Icon={NextIcon} onPress={onNext} />
      </View>
    </>
  );
}

export function SlideshowEndScreen({ onBack, onContinue }: { onBack?: () => void; onContinue: () => void }) {
  const text = useTranslation()('global-user:lesson.chapter.slideshow.button.continue');
  return (
    <View style={[StyleSheet.absoluteFill, styles.row, styles.veil]}>
      {onBack && <StepButton way="prev" Icon={ReturnIcon} onPress={onBack} />}
      <RoundedButton
        look="inverse"
        text={text}
        Icon={GoOnIcon}
        iconPosition="right"
        throttleTime={600}
        btnStyle={styles.continue}
        textStyle={styles.label}
        onPress={onContinue}
      />
    </View>
  );
}

function StepButton({ way, ...button }: RoundedButtonProps & { way: 'prev' | 'next' }) {
  const t = useTranslation();
  return (
    <RoundedButton
      {...button}
      look="inverse"
      size="large"
      accessibilityLabel={t(`global-user:${way}`)}
      accessibilityHint={t(`global-user:lesson.chapter.slideshow.button.${way}Hint`)}
      btnStyle={styles.round}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  backZone: { flex: 35 },
  forwardZone: { flex: 65 },
  buttons: { position: 'absolute', alignItems: 'center', pointerEvents: 'box-none' },
  below: { right: 0, bottom: 16, left: 0, justifyContent: 'center', gap: 24 },
  beside: { inset: 6, justifyContent: 'space-between' },
  round: { width: ACCESSIBILITY_VALID_HEIGHT },
  unseen: { transform: [{ scale: 0 }] },
  veil: { alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  continue: { height: 60, gap: 20, paddingHorizontal: 30 },
  label: { fontSize: 18 },
});
