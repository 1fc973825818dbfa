/*
 * Shows the closing page of a tip: title and author, the success animation, the mood rating, a
 * share button and a band with the button that ends the viewing. Selectors decide whether the
 * rating and the share button may appear. Nothing is stored here, as each press goes to a callback
 * of the parent. The design colours are assigned once as paper and ink, and the page, the band and
 * its button are drawn from that pair.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import { areUserReactionsAllowed, canShareTips } from '#/models/design/socialLearning';
import type { Mood, UserMoods } from '#/models/tips/moods/moods';
import type { Tip } from '#/models/tips/tip';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { white } from '#/views/components/theme/palette';
import { FocusArea } from '#/views/questions/frame/FocusArea';
import { TipEndPageTitle } from './TipEndPageTitle';
import { TipMoodsRating } from './TipMoodsRating';
import { TipSuccessAnimation } from './TipSuccessAnimation';

type Props = {
  tip: Tip;
  design: Design;
  tipsUserMetrics: UserMoods;
  /** The page is light, with the main colour for its texts. */
  invertColors?: boolean;
  /** The animation plays each time this turns true. */
  isVisible: boolean;
  /**
   * When left out, the name of the author is shown but cannot be pressed.
   */
  canShowUserProfilePages?: boolean;
  onMoodPress: (mood: Mood) => void;
  /**
   * Without a handler the share button is hidden, even if the selector allows sharing.
   */
  onSharePress?: () => void;
  onTerminatePress: () => void;
};

export function TipEndPage(props: Props) {
  const { tip, design, invertColors, isVisible, onSharePress } = props;
  const t = useTranslation();
  const canReact = useAppSelector(areUserReactionsAllowed);
  const canShare = useAppSelector(canShareTips);
  const isLow = useAppSelector(isLowScreen);
  // The first colour is the background, the second is for texts. With a blue mainColor and a white
  // mainColorText, the inverted page is white with blue texts. The buttons and the band swap the
  // pair again, so they stand out from the page.
  const [paper, ink] = invertColors
    ? [design.mainColorText, design.mainColor]
    : [design.mainColor, design.mainColorText];

  // The animation is unmounted while the page is hidden, and mounting it again is what replays it.
  // The box around it keeps its 210 by 165, so the layout does not jump when it comes or goes. The
  // band stands outside the ScrollView and stays in reach however long the content is.
  return (
    <FocusArea
      label={t('global-user:tips.viewPanel.finish')}
      isInFront={isVisible}
      style={[styles.fill, { backgroundColor: paper }]}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.upper}>
          <View style={[styles.block, isLow && styles.sideBySide]}>
            <TipEndPageTitle
              tip={tip}
              textColor={ink}
              canShowUserProfilePages={props.canShowUserProfilePages}
              style={styles.title}
            />
            <View style={styles.animation}>{isVisible && <TipSuccessAnimation />}</View>
            {canReact && (
              <TipMoodsRating
                color={invertColors ? '#666666' : white}
                tipsUserMetrics={props.tipsUserMetrics}
                onMoodPress={props.onMoodPress}
              />
            )}
          </View>
        </View>
        {canShare && onSharePress && (
          <RoundedButton
            text={t('global-user:tips.shareTips')}
            textColor={paper}
            bgColor={ink}
            onPress={onSharePress}
            btnStyle={styles.share}
          />
        )}
      </ScrollView>
      <View style={[styles.band, { backgroundColor: ink }]}>
        <RoundedButton
          text={t('global-user:terminate')}
          textColor={ink}
          bgColor={paper}
          onPress={props.onTerminatePress}
          btnStyle={styles.terminate}
        />
      </View>
    </FocusArea>
  );
}

/**
 * The growing upper part pushes the share button to the bottom of a tall page, yet the content can
 * still exceed the screen and scroll. The limit of 420 keeps the title, animation and rating from
 * drifting far apart. When a low screen puts them in a row, the title is the one that shrinks.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center' },
  upper: { flexGrow: 1, alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12, paddingTop: 12 },
  block: { flexGrow: 1, maxHeight: 420, alignItems: 'center', justifyContent: 'space-evenly' },
  sideBySide: { flexDirection: 'row' },
  title: { maxWidth: 300, flexShrink: 1 },
  animation: { width: 210, height: 165 },
  share: { minWidth: 200, height: 42, marginVertical: 16 },
  band: { alignItems: 'center', paddingVertical: 12 },
  terminate: { width: 240, height: 42 },
});
