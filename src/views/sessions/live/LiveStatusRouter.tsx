/*
 * Turns the status of the live session into the one screen to show. The router keys that screen by
 * the current question or content page; Screen then deals with a pause before it switches on the
 * presenter's status. Learner and presenter part ways at the signatures and at the end, where a
 * learner with an active lesson gets the finish page. These components follow the status and never
 * set it: their only dispatch goes home from the final screen.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import type { Chapter } from '#/models/chapters/chapter';
import {
  getChapterById,
  getChapterIndexById,
  getContentPageById,
  getContentPageIndexById,
} from '#/models/lessons/lessonChapters';
import { getUserSessionSignatureBase64 } from '#/models/progress/signature';
import { getPresenterScreenStatus, isPaused, LIVE_STATUS } from '#/models/sessions/live/liveStatus';
import { goToHome } from '#/navigation/actions/drawer';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { BlockBoundary } from '#/views/components/failures/BlockBoundary';
import { white } from '#/views/components/theme/palette';
import { ContentPageRenderer } from '#/views/content/ContentPageRenderer';
import { LiveLessonFinish } from '#/views/lesson/finish/LiveLessonFinish';
import { FocusArea, KeepsFocusContext } from '#/views/questions/frame/FocusArea';
import { TEASER_HEIGHT } from '../remote/RemoteDrawer';
import { LiveCapsuleSignatureUserList } from '../signatures/SignatureList';
import { SessionSignatureLearnerContainer, SessionSignaturePresenterContainer } from '../signatures/signers';
import type { LiveProps } from './LiveSessionLayout';
import { LiveCapsuleRankingPage } from './ranking/LiveCapsuleRankingPage';
import { LiveCapsulePause } from './screens/LiveCapsulePause';
import { LiveCapsuleQuestion } from './screens/LiveCapsuleQuestion';
import { LiveCapsuleWait } from './screens/LiveCapsuleWait';
import { LiveQuestionResult } from './screens/LiveQuestionResult';
import { LiveSessionEnded } from './screens/LiveSessionEnded';

/** Shows everybody the screen that the presenter's status names. */
export function LiveStatusRouter(props: LiveProps) {
  const { liveSession, isPresenter, isLarge } = props;
  // The question id comes before the page id. A new id remounts Screen with fresh state, while a
  // question and its result share a key and are told apart by the switch alone. Without statusData
  // there is no key.
  const { _currentQuestionId, _currentContentPageId } = liveSession.statusData ?? {};

  // After missed statuses one question follows straight on another, and must inherit nothing of it.
  return (
    <KeepsFocusContext value={Boolean(isPresenter)}>
      <View style={[styles.area, isPresenter && !isLarge && styles.aboveTeaser]}>
        <Screen key={_currentQuestionId ?? _currentContentPageId} {...props} />
      </View>
    </KeepsFocusContext>
  );
}

function Screen(props: LiveProps) {
  const { liveSession, lesson, lessonActive, design, isPresenter } = props;
  // There may be no current chapter: the screens take it as optional, and the label of a content
  // page falls back on the lesson's title.
  const chapter = getChapterById(lesson, liveSession.statusData?._currentChapterId);
  const t = useTranslation();
  const signing = { design, lesson, lessonSession: liveSession };
  // Comes before the switch, so that a pause hides whatever screen the status names, and after the
  // translation hook, which must run on each render.
  if (isPaused(liveSession)) return <LiveCapsulePause design={design} lesson={lesson} />;

  // A session without a status yet counts as waiting.
  switch (getPresenterScreenStatus(liveSession) ?? LIVE_STATUS.WAIT) {
    case LIVE_STATUS.WAIT:
      return <LiveCapsuleWait {...props} />;
    case LIVE_STATUS.QUESTION:
      return <LiveCapsuleQuestion {...props} chapter={chapter} />;
    case LIVE_STATUS.CONTENT_PAGE:
      return (
        <FocusArea isInFront label={chapter?.name ?? lesson.title ?? ''} style={styles.filled}>
          <LiveContentPage {...props} chapter={chapter} />
        </FocusArea>
      );
    case LIVE_STATUS.RESULT:
      return <LiveQuestionResult {...props} chapter={chapter} />;
    case LIVE_STATUS.RANKING:
      return (
        <FocusArea isInFront label={t('global-user:live.statuses.ranking')} style={styles.filled}>
          <LiveCapsuleRankingPage {...props} />
        </FocusArea>
      );
    case LIVE_STATUS.SIGNATURE:
      if (isPresenter) return <LiveCapsuleSignatureUserList {...props} />;
      // Once the signature is in lessonActive, the learner moves on to the final screen though the
      // status is still the same. A learner without an active lesson has nothing to sign into and
      // goes there at once.
      if (!lessonActive || getUserSessionSignatureBase64(lessonActive)) return <LiveFinalScreen {...props} />;
      return <SessionSignatureLearnerContainer {...signing} lessonActive={lessonActive} />;
    case LIVE_STATUS.SIGNATURE_VALIDATION:
      // Only the presenter still has something to sign at this point; learners see the final
      // screen, whether they signed or not.
      return isPresenter ? <SessionSignaturePresenterContainer {...signing} /> : <LiveFinalScreen {...props} />;
    case LIVE_STATUS.FINISHED:
      return <LiveFinalScreen {...props} />;
    // isPaused has been asked before the switch, so this case has no screen of its own.
    case LIVE_STATUS.PAUSE:
      return null;
  }
}

/**
 * The status carries ids only. The page, its place in the chapter and the chapter's place in the
 * lesson are looked up in the lesson on each render.
 */
function LiveContentPage({ liveSession, chapter, lesson, lessonActive, design }: LiveProps & { chapter?: Chapter }) {
  const pageId = liveSession.statusData?._currentContentPageId;
  return (
    <BlockBoundary>
      <ContentPageRenderer
        {...{ lesson, lessonActive, design }}
        isActive
        notion={getContentPageById(chapter, pageId)}
        rootNotion={chapter}
        notionIdx={getContentPageIndexById(chapter, pageId)}
        chapterIdx={getChapterIndexById(lesson, chapter?._id)}
      />
    </BlockBoundary>
  );
}

function LiveFinalScreen({ liveSession, lesson, lessonActive, design, isPresenter }: LiveProps) {
  const dispatch = useAppDispatch();
  const dimensions = useAppSelector(getWindowDimensions);
  const onClose = () => dispatch(goToHome());
  // LiveLessonFinish needs an active lesson, so a learner who has none, such as one who comes
  // after the end, gets the same closing screen as the presenter. Both screens close to the home
  // page.
  if (isPresenter || !lessonActive) return <LiveSessionEnded {...{ liveSession, design, onClose }} />;
  return <LiveLessonFinish {...{ lesson, lessonActive, dimensions, onClose }} />;
}

/**
 * On a small screen the remote lies over the presenter's view, so aboveTeaser pads the bottom by
 * the height of its teaser.
 */
const styles = StyleSheet.create({
  filled: { flex: 1 },
  area: { flex: 1, overflow: 'hidden', backgroundColor: white },
  aboveTeaser: { paddingBottom: TEASER_HEIGHT },
});
