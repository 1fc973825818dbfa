import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { areUserReactionsAllowed } from '#/models/design/socialLearning';
import { getAccurateTipsMetrics } from '#/models/tips/moods/moodSelectors';
import type { Tip } from '#/models/tips/tip';
import { getActiveTips } from '#/models/tips/viewings/viewingSelectors';
import { useAppSelector } from '#/store/hooks';
import { PressableArea } from '#/views/components/buttons/PressableArea';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { SystemEyeIcon } from '#/views/components/icons/SystemEyeIcon';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { white } from '#/views/components/theme/palette';
import { TipMetricsLine } from './metricsLines';
import { TipImage } from './TipImage';
import { TipTitle, TipTypeCircle } from './tipParts';
import type { TipPressHandler } from './useOpenTip';
import { useOpenTip } from './useOpenTip';

export const ITEM_WIDTH = 148;

type Props = HoverProps & { tip: Tip; design: Design; onPress?: TipPressHandler; style?: StyleProp<ViewStyle> };

export const TipsVerticalCardItem = memo(withHoverEvent(Card));

function Card({ tip, design, onPress, isHover, style }: Props) {
  const open = useOpenTip(tip, onPress);
  const viewing = useAppSelector((state) => getActiveTips(state, tip._id));
  const metrics = useAppSelector((state) => getAccurateTipsMetrics(state, tip));
  const hasReactions = useAppSelector(areUserReactionsAllowed);
  return (
    <PressableArea onPress={open} style={[styles.card, style]}>
      <TipImage showAuthor tip={tip} tipActive={viewing} design={design} scaleAnimTriggered={isHover} />
      <View style={styles.metrics}>
        {hasReactions && <TipMetricsLine tipsId={tip._id} tipsMetrics={metrics} />}
        <View style={styles.badge}>
          <TipTypeCircle tip={tip} size={32} bgColor={design.mainColor} iconColor={design.mainColorText} />
        </View>
      </View>
      <Touchable onPress={open}>
        <TipTitle tip={tip} numberOfLines={2} style={styles.title} />
      </Touchable>
    </PressableArea>
  );
}

type ShowMoreProps = {
  design: Design;
  nbrOfRemainingItems: number;
  categoryName?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands for the tips that a row leaves out. */
export function TipsVerticalCardItemShowMore({
  design,
  nbrOfRemainingItems,
  categoryName,
  onPress,
  style,
}: ShowMoreProps) {
  const t = useTranslation();
  const color = design.mainColorText;
  const text = [styles.text, { color }];
  return (
    <Touchable onPress={onPress} style={[styles.card, styles.more, { backgroundColor: design.mainColor }, style]}>
      <View style={[styles.ring, { borderColor: color }]}>
        <SystemEyeIcon fill={color} />
      </View>
      <Text numberOfLines={2} style={[text, styles.bold]}>
        {t('global-user:tips.tipsWithCount', { count: nbrOfRemainingItems })}
      </Text>
      <Text style={text}>{t('global-user:tips.showMore.additional')}</Text>
      {!!categoryName && (
        <>
          <Text style={text}>{t('global-user:tips.showMore.onTheme')}</Text>
          <Text numberOfLines={1} style={[text, styles.bold]}>
            {categoryName}
          </Text>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: ITEM_WIDTH, padding: 6, borderRadius: 6, backgroundColor: white, ...elevationStyles.lvl2 },
  metrics: { height: 28, flexDirection: 'row', alignItems: 'center' },
  badge: { position: 'absolute', top: -19, right: 4, padding: 3, borderRadius: 19, backgroundColor: white },
  title: { height: 32 },
  more: { minHeight: 208, alignItems: 'center', justifyContent: 'center', gap: 2 },
  ring: { marginBottom: 10, padding: 10, borderWidth: 2, borderRadius: 999 },
  text: { maxWidth: '100%', textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});
