/*
 * Presents a tip's question above its answers: a dated section title, the author, the question's
 * title and content, then the reaction figures and the action buttons. The tip, the design and the
 * answers come in as props, while figures and permissions are read from the store. Pressing the
 * mood icons only reports the tip's id upwards; the parent decides what to open.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { areCommentsAllowed, areUserReactionsAllowed, canShareTips } from '#/models/design/socialLearning';
import type { Discussion } from '#/models/discussions/discussion';
import { countDiscussionsInRoom } from '#/models/discussions/selectors';
import { getAccurateTipsMetrics, getTipsUserMetrics } from '#/models/tips/moods/moodSelectors';
import type { Tip } from '#/models/tips/tip';
import { getTipContent, getTipTitle } from '#/models/tips/tipContent';
import { getFormatedTipsCreatedAt, getTipsAuthor } from '#/models/tips/tipDisplay';
import type { Id } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { SectionTitle } from '#/views/components/text/SectionTitle';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500, kelvoraBlue500 } from '#/views/components/theme/palette';
import { MarkdownRenderer } from '#/views/content/markdown/MarkdownRenderer';
import { TipsActionButtonsBar } from '../metrics/TipsActionButtonsBar';
import { TipsWidgetMetrics } from '../metrics/TipsWidgetMetrics';

type Props = {
  tip: Tip;
  design: Design;
  /** The tip's answers. */
  discussions: readonly Discussion[];
  /**
   * Widens the padding, enlarges the title and leaves the author's name as it is written. Without
   * it the name is capitalised by style, so "anna lee" is displayed as "Anna Lee" while the string
   * itself stays unchanged.
   */
  isLarge?: boolean;
  /** The learner asks who has reacted. */
  setTipIdMoodFocus: (tipId: Id | undefined) => void;
};

/** The question, who asked it, and what the others made of it. */
export function TipQuestionContentHeader({ tip, design, discussions, isLarge, setTipIdMoodFocus }: Props) {
  const t = useTranslation();
  // Takes the whole tip and not just its id, unlike the user's own metrics below.
  const metrics = useAppSelector((state) => getAccurateTipsMetrics(state, tip));
  const canShowComments = useAppSelector(areCommentsAllowed);
  // The count comes from a selector that is given both the room and the answers, so do not assume
  // that it equals `discussions.length`.
  const nbDiscussions = useAppSelector((state) => countDiscussionsInRoom(state, { _tipsId: tip._id }, discussions));
  // Spread into both the figures and the buttons, so the two agree on the user's own reactions and
  // on what is allowed. The hooks inside this literal are sound because they run unconditionally
  // and in a fixed order; none of them may be moved behind a condition.
  const reactions = {
    userMetrics: useAppSelector((state) => getTipsUserMetrics(state, tip._id)),
    canShowReactions: useAppSelector(areUserReactionsAllowed),
    isSharingEnabled: useAppSelector(canShareTips),
  };
  // Author and title may be empty. The `!!` in the markup turns an empty string into false, which
  // renders nothing, whereas React Native raises an error for a bare string placed directly in a
  // `View`.
  const author = getTipsAuthor(tip);
  const title = getTipTitle(tip);

  return (
    <View style={[styles.header, isLarge && styles.largeHeader]}>
      <SectionTitle
        title={t('global-user:timelineWidgets.activity-tips-question-published.title')}
        additionalText={getFormatedTipsCreatedAt(tip)}
        additionalTextColor={darkGrey300}
        barColor={design.mainColor || kelvoraBlue500}
        titleColor={darkGrey500}
      />
      {!!author && (
        <Text style={styles.author}>
          {t('global-user:createdBy')} <Text style={[styles.alias, !isLarge && styles.capitalised]}>{author}</Text>
        </Text>
      )}
      {!!title && (
        <Text role="heading" style={[styles.title, isLarge && styles.largeTitle]}>
          {title}
        </Text>
      )}
      <MarkdownRenderer design={design} text={getTipContent(tip)} fontSize={16} disableLinks />
      <View>
        <TipsWidgetMetrics
          {...reactions}
          isLarge={isLarge}
          metrics={metrics}
          canShowComments={canShowComments}
          nbDiscussions={nbDiscussions}
          onMoodsIconsPress={() => setTipIdMoodFocus(tip._id)}
        />
        <TipsActionButtonsBar {...reactions} tip={tip} />
      </View>
    </View>
  );
}

/**
 * The large variants come later in the style arrays and change only what they name. `largeHeader`
 * sets 24 at the sides and the top, and the bottom keeps the 16 of `header`.
 */
const styles = StyleSheet.create({
  header: { gap: 10, padding: 16 },
  largeHeader: { paddingHorizontal: 24, paddingTop: 24 },
  author: { fontSize: 13, color: darkGrey300 },
  capitalised: { textTransform: 'capitalize' },
  alias: { fontSize: 13, fontWeight: 'bold', color: darkGrey500 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: darkGrey500 },
  largeTitle: { fontSize: 22, lineHeight: 28 },
});
