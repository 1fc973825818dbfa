/*
 * Shows the result of a lesson as a scrolling column of blocks: progress and badge, then ranking
 * or acquired notions, an optional share button and the rating. A lesson with several diagnostic
 * questions shows its diagnostics first, and dismissing them reveals the column. The same result
 * props are spread into the blocks, so they all work from one lesson and one progress. Live
 * sessions use this content too, but without ranking and sharing.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { canShareCapsule } from '#/models/design/selectors';
import { getLessonDiagnosticsQuizz } from '#/models/lessons/lessonQuestions';
import { PORTALS } from '#/models/portals/portals';
import { userAvatar } from '#/models/profile/avatarLevels';
import { scoreByCapsule } from '#/models/ranking/selectors';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { View as AnimatableView } from '#/views/components/animation/animatable';
import { Button } from '#/views/components/buttons/Button';
import { Text } from '#/views/components/text/Text';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { darkGrey300, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { AcquiredNotionsAndPoints } from './blocks/AcquiredNotionsAndPoints';
import { AvatarScoreArea } from './blocks/AvatarScoreArea';
import { BadgeWon } from './blocks/BadgeWon';
import type { BlockProps } from './blocks/blockProps';
import { LessonRankingList } from './blocks/LessonRankingList';
import { LessonRating } from './blocks/LessonRating';
import { LessonDiagnostics } from './LessonDiagnosticSummary';
import { useScreenClass } from './useScreenClass';

export type LessonFinishContentProps = BlockProps & { isLive?: boolean };

/**
 * Only the live flag is taken out here; the rest stays together so that a prop added to BlockProps
 * reaches the blocks without changes in this component.
 */
export function LessonFinishContent({ isLive, ...result }: LessonFinishContentProps) {
  const { lesson } = result;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor, mainColorText, rankingDisabled } = useDesign();
  const { isSmall, isLarge } = useScreenClass(result.dimensions);
  const rankings = useAppSelector((state) => scoreByCapsule(state, lesson._id));
  // The selector hook stands before the && so that it runs on every render. Put after !isLive, it
  // would be skipped in live sessions, and React needs the same hooks in the same order each time.
  const isSharingEnabled = useAppSelector(canShareCapsule) && !isLive;
  const avatar = useAppSelector(userAvatar);
  // The count is read once, on mount. One diagnostic question or none starts with false, two or
  // more start with true. After the learner dismisses the diagnostics they do not come back until
  // the component is mounted anew.
  const [showDiagResults, setShowDiagResults] = useState(() => getLessonDiagnosticsQuizz(lesson).length > 1);

  // This return has to stay below the hooks above, since dismissing the diagnostics renders the
  // same component again and the number of hooks must not change.
  if (showDiagResults) return <LessonDiagnostics lesson={lesson} onPress={() => setShowDiagResults(false)} />;

  // An undefined and an empty ranking both count as inactive, and the notions block then takes the
  // place of the list. Boolean() keeps a length of 0 from leaking out as a number.
  const isRankingActive = !isLive && !rankingDisabled && Boolean(rankings?.length);
  // Sizes shrink only when a small screen must also hold the ranking; a small screen without one
  // keeps the normal sizes.
  const { badgeSize, starSize } = isSmall && isRankingActive ? TIGHT_SIZES : SIZES;
  const share = () =>
    dispatch(
      showPortal(PORTALS.LESSON_SHARE_MODAL, {
        lesson,
        // The modal gets its own way to close, which must name the same portal key as the one that
        // opened it.
        onClose: () => dispatch(hidePortal(PORTALS.LESSON_SHARE_MODAL)),
      }),
    );

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={[styles.column, isLarge && styles.largeColumn]}>
        <Block turn={0} style={[styles.progress, { minHeight: badgeSize + 150 }]}>
          <Text role="heading" style={[styles.title, { color: mainColor }]}>
            {t('global-user:lesson.finish.title')}
          </Text>
          <Text style={styles.subtitle}>{t('global-user:lesson.finish.progressionTitle')}</Text>
          <View style={styles.halves}>
            {avatar && <AvatarScoreArea {...result} avatar={avatar} size={badgeSize} tintColor={mainColor} />}
            <BadgeWon {...result} size={badgeSize} />
          </View>
        </Block>

        {isRankingActive ? (
          <Block turn={1} style={styles.ranking}>
            <Text role="heading" aria-level={2} style={[styles.blockTitle, { color: mainColor }]}>
              {t('global-user:lesson.finish.rankingTitle')}
            </Text>
            <LessonRankingList {...result} rankings={rankings} />
          </Block>
        ) : (
          <Block turn={1} style={styles.notions}>
            <AcquiredNotionsAndPoints {...result} />
          </Block>
        )}

        {isSharingEnabled && (
          <Button
            label={t('global-user:lesson.finish.shareLesson')}
            onPress={share}
            textColor={mainColor}
            bgColor={mainColorText}
            wrapperHeight={ACCESSIBILITY_VALID_HEIGHT}
            customStyle={styles.share}
            textStyle={styles.shareLabel}
          />
        )}

        <Block turn={2} style={styles.rating}>
          <LessonRating {...result} starSize={starSize} />
        </Block>
      </View>
    </ScrollView>
  );
}

/** The blocks come up one after the other. */
function Block({ turn, style, children }: { turn: number; style: StyleProp<ViewStyle>; children: ReactNode }) {
  // Turns 0, 1 and 2 start after 0, 120 and 240 ms. Ranking and notions share turn 1 because only
  // one of them is ever shown, which leaves no gap in the sequence.
  return (
    <AnimatableView animation="fadeInUp" delay={turn * 120} style={[styles.block, style]}>
      {children}
    </AnimatableView>
  );
}

/**
 * The badge size also sets the minimum height of the progress block: 90 + 150 gives 240.
 */
const SIZES = { badgeSize: 90, starSize: 35 };
/**
 * Here the same sum is 60 + 150, so the progress block can shrink to 210 and leave 30 more to the
 * other blocks.
 */
const TIGHT_SIZES = { badgeSize: 60, starSize: 25 };

/**
 * With a flexBasis of 0 the blocks share the column's height by their flexGrow weights, not by
 * their content, and the minHeight values stop them from collapsing. With a ranking the weights
 * are 1.5, 1.4 and 0.6, so progress aims at 1.5 of 3.5 parts. With notions instead it aims at 1.5
 * of 3.1.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  column: { flexGrow: 1, gap: 10, width: '100%', maxWidth: 800, padding: 12, paddingBottom: 8 },
  largeColumn: { width: 600, maxHeight: 860, paddingTop: 24 },
  block: { flexBasis: 0, padding: 12, borderRadius: 16, backgroundColor: white },
  progress: { flexGrow: 1.5, paddingTop: 16 },
  ranking: { flexGrow: 1.4, minHeight: 166, paddingBottom: 2 },
  notions: { flexGrow: 1, minHeight: 150 },
  rating: { flexGrow: 0.6, minHeight: 92 },
  title: { fontSize: 24, fontWeight: 'bold', textAlign: 'center' },
  subtitle: { marginTop: 2, fontSize: 14, textAlign: 'center', color: darkGrey300 },
  blockTitle: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  halves: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingTop: 8 },
  share: { width: '100%' },
  shareLabel: { fontSize: 16 },
});
