import { useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { getPreferedLocale } from '#/models/language/selectors';
import { getLessonsWithRankingEnabled } from '#/models/lessons/lists/filters';
import { sortLessonsByTitle } from '#/models/lessons/lists/orders';
import { getAllAvailableLessons } from '#/models/lessons/mergedLessons';
import { scoreByCapsule } from '#/models/ranking/selectors';
import type { Id } from '#/models/types';
import { fetchRankingOnCapsule } from '#/services/lessons/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { LessonSelector } from '#/views/suggestion/LessonSelector';
import { Leaderboard, RankingNote, RankingSection } from './rankingParts';

export function RankingByLessonRoot() {
  const t = useTranslation();
  const lessons = useAppSelector((state) =>
    sortLessonsByTitle(getLessonsWithRankingEnabled(getAllAvailableLessons(state)), getPreferedLocale(state)),
  );
  const [chosenId, setChosenId] = useState(lessons.length === 1 ? lessons[0]?._id : undefined);
  const lesson = lessons.find(({ _id }) => _id === chosenId);

  return (
    <RankingSection>
      <LessonSelector lessons={lessons} currentLesson={lesson} onChoose={({ key }) => setChosenId(key)} />
      {lesson ? (
        <CapsuleRanking key={lesson._id} lessonId={lesson._id} />
      ) : (
        <RankingNote text={t('global-user:ranking.selectCapsule')} />
      )}
    </RankingSection>
  );
}

function CapsuleRanking({ lessonId }: { lessonId: Id }) {
  const dispatch = useAppDispatch();
  const rows = useAppSelector((state) => scoreByCapsule(state, lessonId));
  const load = useLoad(lessonId, () => dispatch(fetchRankingOnCapsule(lessonId)));
  return <Leaderboard rows={rows} load={load} />;
}
