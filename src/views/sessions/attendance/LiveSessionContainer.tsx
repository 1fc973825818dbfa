/*
 * Runs a session whose steps are waiting, signing and finishing, with one screen per step for
 * learners and another for the presenter. The session's stored status chooses the screen. The
 * presenter's buttons dispatch actions on the session, and the screens change when a new status
 * comes back through useSession. Nobody moves on by local state here. Before any of this, a
 * refused learner is turned away, and everyone who opens a session that is not over has their
 * progress bound to it.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getUserSessionSignatureBase64 } from '#/models/progress/signature';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getPresenterScreenStatus, isLiveFinishedScreen, LIVE_STATUS } from '#/models/sessions/live/liveStatus';
import { formatSessionDate } from '#/models/sessions/sessionFields';
import { hasPresenterSignedSession } from '#/models/sessions/signatures';
import type { Id } from '#/models/types';
import { bindProgressToSession } from '#/services/lesson-sessions/participationActions';
import {
  launchSignatures,
  launchSignaturesValidation,
  putLiveInWaitStatus,
} from '#/services/lesson-sessions/presenterActions';
import { useAppDispatch } from '#/store/hooks';
import type { RoundedButtonProps } from '#/views/components/buttons/RoundedButton';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LiveSessionHeader } from '../LiveSessionHeader';
import { FooterBackButton, FooterButton, SessionScreenContainer } from '../SessionScreenContainer';
import { SignatureList } from '../signatures/SignatureList';
import { SessionSignatureLearnerContainer, SessionSignaturePresenterContainer } from '../signatures/signers';
import { UnlessRefused } from '../UnlessRefused';
import type { SessionProps } from '../useSession';
import { useLearnerRoom, usePresenterRoom, useSession } from '../useSession';
import { LessonSessionWait } from './LessonSessionWait';
import { SessionEnding } from './SessionEnding';
import { SessionFinished } from './SessionFinished';

/** A session without live play: everybody waits, signs when the presenter asks, and is done. */
export function LiveSessionContainer({ liveSessionId }: { liveSessionId: Id }) {
  // Nothing is drawn until the session is there, so the components below can count on having one.
  const session = useSession(liveSessionId);
  return (
    session && (
      <UnlessRefused {...session}>
        <Attendance {...session} />
      </UnlessRefused>
    )
  );
}

/**
 * Puts the header above the screen that fits the role. A learner without an attempt sees the
 * header alone while the session runs, and the finished page once it is over.
 */
function Attendance(props: SessionProps) {
  const { liveSession, lesson, lessonActive, currentUserId, isPresenter } = props;
  const dispatch = useAppDispatch();
  const design = useDesign();
  const search = useLearnerRoom(liveSession._id);

  const isOver = isLiveFinishedScreen(liveSession);
  // As an effect event it reads the latest session without being a dependency. Otherwise each
  // update of the session would bind the progress again.
  const enter = useEffectEvent(() => dispatch(bindProgressToSession(liveSession)));
  // Who arrives after the end is not bound, and so gets no attempt from here.
  useEffect(() => {
    if (!isOver) enter();
  }, [isOver]);

  const screen = { lessonSession: liveSession, lesson, design };
  return (
    <View style={styles.page}>
      <LiveSessionHeader title={lesson.title} date={formatSessionDate(liveSession)} design={design} search={search} />
      {isPresenter && <LessonSessionPresenterScreen {...screen} currentUserId={currentUserId} />}
      {lessonActive && <LessonSessionLearnerScreen {...screen} lessonActive={lessonActive} />}
      {!isPresenter && !lessonActive && isOver && <SessionFinished lesson={lesson} />}
    </View>
  );
}

type ScreenProps = { lessonSession: LessonSession; lesson: Lesson; design: Design };

/**
 * Learners follow `clientScreen`, while the presenter's screen comes from
 * getPresenterScreenStatus, so the two can be at different steps.
 */
function LessonSessionLearnerScreen(props: ScreenProps & { lessonActive: LessonActive }) {
  const status = props.lessonSession.statusData?.clientScreen;
  // A session without status data gives undefined and lands here as well, as does the step in
  // which the presenter signs.
  if (status !== LIVE_STATUS.SIGNATURE && status !== LIVE_STATUS.FINISHED) return <LessonSessionWait {...props} />;
  // A learner who has signed falls through to the finished page while others are still signing.
  // That page finishes the attempt as soon as it mounts.
  if (status === LIVE_STATUS.SIGNATURE && !getUserSessionSignatureBase64(props.lessonActive))
    return <SessionSignatureLearnerContainer {...props} />;
  return <SessionFinished {...props} />;
}

/**
 * Joins the presenter's room and shows the step that the session is in. The buttons that start or
 * end the signing wait for the connection.
 */
function LessonSessionPresenterScreen({ currentUserId, ...props }: ScreenProps & { currentUserId: Id | undefined }) {
  const { lessonSession: session, lesson } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isConnected = usePresenterRoom(session._id);
  // Spread into the buttons: without a connection they are disabled and show that they are
  // loading.
  const whenConnected = { disabled: !isConnected, isLoading: !isConnected };
  // Used in two places: to begin the signing, and to return to it from the presenter's own
  // signature.
  const startSignatures = () => dispatch(launchSignatures(session));

  switch (getPresenterScreenStatus(session)) {
    case LIVE_STATUS.SIGNATURE:
      return <SessionPresentersUserSignatures {...props} whenConnected={whenConnected} />;
    case LIVE_STATUS.SIGNATURE_VALIDATION:
      // The status stays the same after the presenter has signed, so the signature itself has to
      // tell the two screens apart. Mounting SessionEnding is what sends the end of the session.
      if (hasPresenterSignedSession({ session, userId: currentUserId }))
        return <SessionEnding {...props} isConnected={isConnected} />;
      return <SessionSignaturePresenterContainer {...props} onBackPress={startSignatures} />;
    case LIVE_STATUS.FINISHED:
      return <SessionFinished lesson={lesson} />;
    // Any other status, a missing one included, counts as waiting.
    default:
      return (
        <LessonSessionWait
          {...props}
          action={
            <FooterButton {...whenConnected} text={t('global-user:session.startSignature')} onPress={startSignatures} />
          }
        />
      );
  }
}

/**
 * Shows the presenter who has signed. Back returns the session to waiting, and the other button
 * goes on to the presenter's own signature.
 */
function SessionPresentersUserSignatures(props: ScreenProps & { whenConnected: RoundedButtonProps }) {
  const { lessonSession, design, whenConnected } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const footer = (
    <>
      <FooterBackButton {...whenConnected} onPress={() => dispatch(putLiveInWaitStatus(lessonSession))} />
      <FooterButton
        {...whenConnected}
        text={t('global-user:session.endUserSignin')}
        onPress={() => dispatch(launchSignaturesValidation(lessonSession))}
      />
    </>
  );

  return (
    <SessionScreenContainer footer={footer}>
      <SignatureList lessonSession={lessonSession} design={design} />
    </SessionScreenContainer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: white } });
