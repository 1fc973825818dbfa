import { useState } from 'react';
import { finalize } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getNbrOfSignatureNeeded, getSessionNumberOfSignatures } from '#/models/sessions/signatures';
import { completeOnsiteNotion } from '#/services/active-lessons/progressActions';
import { signLessonSessionUser } from '#/services/lesson-sessions/actions';
import { finishSession } from '#/services/lesson-sessions/presenterActions';
import { toastFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch } from '#/store/hooks';
import { SessionSignatureContainer } from './SessionSignatureContainer';

type Props = { design: Design; lessonSession: LessonSession; lesson: Lesson };

/** The signature goes into the learner's progress record, and is sent with it: it needs no network. */
export function SessionSignatureLearnerContainer(props: Props & { lessonActive: LessonActive }) {
  const { design, lessonSession, lessonActive } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();

  return (
    <SessionSignatureContainer
      design={design}
      checkBoxText={t('global-user:session.validateParticipation', { sessionName: getSessionName(props) })}
      onSignatureValidated={(signatureBase64) =>
        dispatch(completeOnsiteNotion({ lessonActive, signatureBase64, _sessionId: lessonSession._id }))
      }
    />
  );
}

/** The session is finished only once the server has the signature. After a failure the drawing is still there. */
export function SessionSignaturePresenterContainer(props: Props & { onBackPress?: () => void }) {
  const { design, lessonSession, onBackPress } = props;
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [isSending, setIsSending] = useState(false);

  const sign = (signatureBase64: string) => {
    setIsSending(true);
    dispatch(signLessonSessionUser({ signatureBase64, lessonSessionId: lessonSession._id }))
      .pipe(finalize(() => setIsSending(false)))
      .subscribe({ next: () => dispatch(finishSession(lessonSession)), error: toastFailure });
  };

  return (
    <SessionSignatureContainer
      {...{ design, isSending, onBackPress }}
      checkBoxText={t('global-user:session.validateParticipantList', {
        sessionName: getSessionName(props),
        nbrOfParticipants: getNbrOfSignatureNeeded(lessonSession),
        nbrOfSignatures: getSessionNumberOfSignatures(lessonSession),
      })}
      onSignatureValidated={sign}
    />
  );
}

const getSessionName = ({ lessonSession, lesson }: Props) => lessonSession.title || lesson.title;
