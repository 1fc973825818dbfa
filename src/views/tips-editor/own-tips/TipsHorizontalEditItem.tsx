/*
 * Draws one tip as a row with its picture, title and last update, and at the right either a
 * selection mark or its metrics. The parent decides the mode and the selection, and the row only
 * reports presses with its tip. Selecting it also shrinks the whole row slightly through an
 * animation driven by `isSelected`.
 */
import Check from 'lucide-react-native/icons/check';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { areUserReactionsAllowed } from '#/models/design/socialLearning';
import { getAccurateTipsMetrics } from '#/models/tips/moods/moodSelectors';
import type { Tip } from '#/models/tips/tip';
import { getFormatedTipsUpdatedAt } from '#/models/tips/tipDisplay';
import { useAppSelector } from '#/store/hooks';
import { useScaleAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import { toggleState } from '#/views/components/buttons/toggleState';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { mutedText, white } from '#/views/components/theme/palette';
import { TipImage } from '#/views/tips/cards/TipImage';
import { TipTitle, TipViewsLine } from '#/views/tips/cards/tipParts';
import { TipLikesLine, TipUsefullsLine } from './moodLines';

type Props = {
  tip: Tip;
  onPress: (tip: Tip) => void;
  /**
   * When absent, the row passes no long-press handler on at all, instead of one that does nothing.
   */
  onLongPress?: (tip: Tip) => void;
  isInEditMode?: boolean;
  isSelected?: boolean;
  /**
   * Has no effect in edit mode, where the selection mark takes the place of the metrics. The
   * section list turns it off for drafts.
   */
  showMetrics?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Uses a heavier stroke, as the tick is drawn at only 15 inside a mark of 24.
 */
const CheckIcon = lineIcon(Check, { strokeWidth: 3 });

export function TipsHorizontalEditItem(props: Props) {
  const { tip, onPress, onLongPress, isInEditMode = false, isSelected = false, showMetrics = true, style } = props;
  const t = useTranslation();
  const lastUpdate = getFormatedTipsUpdatedAt(tip);
  // Scales between full size and 96 percent, so a row 400 wide would be drawn 384 wide when
  // selected. Being a transform, it leaves the layout of the neighbouring rows alone.
  const shrinking = useScaleAnimation({ trigger: isSelected, from: 1, to: 0.96 });
  // Spreading `false` adds no props, so the toggle state is announced only during selection. The
  // margin given in `style` goes on the outer view, outside the pressable area.
  return (
    <Animated.View style={[style, shrinking]}>
      <Touchable
        {...(isInEditMode && toggleState(isSelected))}
        showsPressFirst={!isInEditMode}
        onPress={() => onPress(tip)}
        onLongPress={onLongPress && (() => onLongPress(tip))}
        style={styles.row}
      >
        <TipImage tip={tip} style={styles.picture} />
        <View style={styles.texts}>
          <TipTitle tip={tip} numberOfLines={2} />
          {lastUpdate && <Text style={styles.date}>{t('global-user:tipsEdit.tipLastUpdate', { lastUpdate })}</Text>}
        </View>
        {isInEditMode ? (
          <View style={[styles.mark, isSelected && styles.marked]}>
            {isSelected && <CheckIcon fill={white} style={styles.check} />}
          </View>
        ) : (
          showMetrics && <Metrics tip={tip} />
        )}
      </Touchable>
    </Animated.View>
  );
}

/**
 * A component of its own so that its store subscriptions exist only for rows that show metrics,
 * not for drafts or during selection.
 */
function Metrics({ tip }: { tip: Tip }) {
  // Governs likes and usefulls only; the line of views is shown in either case.
  const canReact = useAppSelector(areUserReactionsAllowed);
  const metrics = useAppSelector((state) => getAccurateTipsMetrics(state, tip));
  return (
    <View style={styles.metrics}>
      <TipViewsLine tip={tip} />
      {canReact && (
        <>
          <TipLikesLine tipsMetrics={metrics} />
          <TipUsefullsLine tipsMetrics={metrics} />
        </>
      )}
    </View>
  );
}

/**
 * `texts` takes the space left between the picture and the right-hand part. The mark's radius of
 * 12 is half its size of 24, which makes it a circle, and `marked` only replaces its grey
 * background.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, outlineOffset: -2 },
  picture: { width: 54, height: 54 },
  texts: { flex: 1, gap: 3 },
  date: { fontSize: 12, color: mutedText },
  metrics: { minWidth: 40, gap: 2 },
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#C8C8C8',
  },
  marked: { backgroundColor: '#11A4DA' },
  check: { width: 15, height: 15 },
});
