/*
 * Draws the end screen of a lesson as one or two pages on a coloured ground. The outer component
 * gathers the lesson, its progress and the finish visit, and mounts the pages only once both
 * lesson and visit exist. The inner one builds the page list on each render: results first, then
 * related lessons where they are offered. The page index it holds drives both the pager and the
 * button row, so the ways out appear only on the last page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { IChallenge } from '#/models/challenge/challenge';
import type { IntegrationTypes } from '#/models/launch/integrationTypes';
import { getIntegrationType } from '#/models/launch/selectors';
import { getLessonsFromLessonRecommandations } from '#/models/lessons/lists/recommandations';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { useLessonScreenProps } from '../useLessonScreenProps';
import { FinishButton, FinishButtonRow } from './FinishButton';
import { FinishPager } from './FinishPager';
import { LessonFinishButtons } from './LessonFinishButtons';
import { LessonFinishContent, type LessonFinishContentProps } from './LessonFinishContent';
import { LessonFinishRecommandations } from './LessonFinishRecommandations';
import { useFinishVisit } from './useFinishVisit';

/**
 * With these launches the second page is left out even when the store holds related lessons.
 */
const SHOWS_NO_RECOMMANDATIONS: IntegrationTypes = ['sco-lesson', 'sco-lesson-standalone', 'web-capsule-locked'];

export function LessonFinish({ isLive }: { isLive?: boolean }) {
  const { lesson, lessonActive, challenge } = useLessonScreenProps();
  const { mainColor } = useDesign();
  const visit = useFinishVisit(lesson, lessonActive);
  return (
    <View style={[styles.screen, { backgroundColor: mainColor }]}>
      {lesson && visit && (
        <Pages
          lesson={lesson}
          lessonActive={lessonActive}
          challenge={challenge}
          isLive={isLive}
          isFinishing={visit.isFinishing}
        />
      )}
    </View>
  );
}

/**
 * The challenge is split off here because only the exit buttons use it; everything else goes on
 * unchanged to the results page.
 */
function Pages({ challenge, ...content }: LessonFinishContentProps & { challenge?: IChallenge }) {
  const { lesson, lessonActive } = content;
  const t = useTranslation();
  const integrationType = useAppSelector(getIntegrationType);
  const relatedLessons = useAppSelector((state) => getLessonsFromLessonRecommandations(state, lesson));
  const [chosenPage, setChosenPage] = useState(0);

  // The results page is always in the list, so the list is never empty and the index below cannot
  // drop under 0.
  const pages = [{ title: t('global-user:lesson.finish.title'), content: <LessonFinishContent {...content} /> }];
  if (relatedLessons.length > 0 && !SHOWS_NO_RECOMMANDATIONS.includes(integrationType)) {
    pages.push({
      title: t('global-user:lesson.finish.recommandationTitle'),
      content: <LessonFinishRecommandations lessonId={lesson._id} relatedLessons={relatedLessons} />,
    });
  }
  // The list can shrink after the learner has moved on. If page 1 was chosen and the related
  // lessons then disappear, min(1, 0) gives 0 and the results show again instead of a page that no
  // longer exists.
  const index = Math.min(chosenPage, pages.length - 1);

  // With two pages, index 0 is below 1 and the button to the next page shows; at index 1 the exits
  // take its place. With one page, 0 < 0 is false and the exits are there at once.
  return (
    <>
      <FinishPager pages={pages} index={index} onIndexChange={setChosenPage} />
      {index < pages.length - 1 ? (
        <FinishButtonRow>
          <FinishButton
            text={t('global-user:lesson.finish.newLesson')}
            accessibilityHint={t('global-user:lesson.finish.newLessonHint')}
            onPress={() => setChosenPage(index + 1)}
          />
        </FinishButtonRow>
      ) : (
        <LessonFinishButtons lesson={lesson} lessonActive={lessonActive} challenge={challenge} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
