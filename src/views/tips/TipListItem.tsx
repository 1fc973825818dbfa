import Check from 'lucide-react-native/icons/check';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { hasSeeReactionsEnabled } from '#/models/design/socialLearning';
import { getAccurateTipsMetrics } from '#/models/tips/moods/moodSelectors';
import type { Tip } from '#/models/tips/tip';
import { isQuestionTip } from '#/models/tips/tipContent';
import { getActiveTips, isTipComplete } from '#/models/tips/viewings/viewingSelectors';
import { useAppSelector } from '#/store/hooks';
import { useBackgroundAnimation } from '#/views/components/animation/triggeredAnimations';
import { Touchable } from '#/views/components/buttons/Touchable';
import type { HoverProps } from '#/views/components/buttons/withHoverEvent';
import { withHoverEvent } from '#/views/components/buttons/withHoverEvent';
import { lineIcon } from '#/views/components/icons/icon';
import { RowBody } from '#/views/components/lists/RowBody';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey300, kelvoraPurple300, newNeutral10, white } from '#/views/components/theme/palette';
import { TipsLinkingMetricsLine } from './cards/metricsLines';
import { TipImage } from './cards/TipImage';
import { TipTitle, TipTypeCircle, TipViewsLine } from './cards/tipParts';
import type { TipPressHandler } from './cards/useOpenTip';
import { useOpenTip } from './cards/useOpenTip';

export const ITEM_HEIGHT = 62;
export const CIRCLE_SIZE = 32;
export const IMAGE_WIDTH = 46;
export const IMAGE_HEIGHT = 60;

type Props = HoverProps & {
  tip: Tip;
  onPress?: TipPressHandler;
  mainColor?: string;
  /** It stands within a text. */
  isEmbeddedItem?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SolvedIcon = lineIcon(Check, { strokeWidth: 3 });

/** A tip as a row. */
export const TipListItem = memo(withHoverEvent(Row));

function Row({ tip, onPress, mainColor = kelvoraPurple300, isEmbeddedItem, isHover, style }: Props) {
  const t = useTranslation();
  const open = useOpenTip(tip, onPress);
  const isLarge = useAppSelector(isLargeScreen);
  const viewing = useAppSelector((state) => getActiveTips(state, tip._id));
  const { likes, usefulls } = useAppSelector((state) => getAccurateTipsMetrics(state, tip));
  const canSeeReactions = useAppSelector(hasSeeReactionsEnabled);
  const hover = useBackgroundAnimation({ trigger: isHover, from: white, to: newNeutral10 });
  const isSolved = isTipComplete(viewing) && isQuestionTip(tip);

  return (
    <Touchable onPress={open} style={style}>
      <Animated.View style={[styles.row, isEmbeddedItem && [styles.embedded, hover]]}>
        <TipImage showIcon tip={tip} tipActive={viewing} ratio={IMAGE_WIDTH / IMAGE_HEIGHT} style={styles.picture} />
        <RowBody
          marks={
            <View style={styles.marks}>
              {canSeeReactions && !isSolved && <TipsLinkingMetricsLine likes={likes} usefulls={usefulls} />}
              <TipTypeCircle tip={tip} size={CIRCLE_SIZE} bgColor={mainColor} iconColor={white} />
            </View>
          }
          isUnderlined={!style}
        >
          <TipTitle tip={tip} numberOfLines={isLarge ? 1 : 2} style={isEmbeddedItem && isLarge && styles.fixedTitle} />
          <View style={styles.facts}>
            <TipViewsLine tip={tip} iconColor={mainColor} iconSize={15} />
            {isSolved && (
              <IconTextInfo
                Icon={SolvedIcon}
                iconColor={darkGrey300}
                iconSize={13}
                text={t('global-user:tips.solvedLabel')}
              />
            )}
          </View>
        </RowBody>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { height: ITEM_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12 },
  embedded: { paddingLeft: 1, paddingRight: 10, borderRadius: 5, ...elevationStyles.lvl2 },
  picture: { width: IMAGE_WIDTH },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fixedTitle: { width: 256, maxWidth: '100%' },
  facts: { flexDirection: 'row', gap: 12 },
});
