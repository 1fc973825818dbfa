/*
 * Opens a live session from its id and shows the player inside UnlessRefused. The player first
 * waits for the entry behind a loader, then puts a header, the layout and, for a learner, a status
 * line on one page. Alongside, it asks for the session again whenever the app becomes active.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { isAppActive } from '#/models/app-context/selectors';
import { isLiveFinishedScreen } from '#/models/sessions/live/liveStatus';
import { formatSessionDate } from '#/models/sessions/sessionFields';
import type { Id } from '#/models/types';
import { askForSession } from '#/services/lesson-sessions/rooms';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LiveSessionHeader } from '../LiveSessionHeader';
import { UnlessRefused } from '../UnlessRefused';
import type { SessionProps } from '../useSession';
import { useLearnerRoom, useSession } from '../useSession';
import { LiveLearnerStatusLine } from './LiveLearnerStatusLine';
import { LiveLoader } from './LiveLoader';
import { LiveSessionLayout } from './LiveSessionLayout';
import { useEntry } from './useEntry';

/** The live player, for a learner and for the presenter. */
export function LiveSessionContainer({ liveSessionId }: { liveSessionId: Id }) {
  const session = useSession(liveSessionId);
  return (
    session && (
      <UnlessRefused {...session}>
        <LivePlayer {...session} />
      </UnlessRefused>
    )
  );
}

/**
 * A component of its own, so that its hooks run only once there is a session to give them.
 */
function LivePlayer(props: SessionProps) {
  const { liveSession, lesson, isPresenter } = props;
  const design = useDesign();
  const isLarge = useAppSelector(isDesktop);
  const hasEntered = useEntry(liveSession, isPresenter);
  // The entry has to be known first, since it opens the learner's room. A presenter wants no such
  // room, entered or not.
  const search = useLearnerRoom(liveSession._id, { isWanted: !isPresenter, isOpen: hasEntered });
  // Stands before the early return, so that the order of hooks holds and the session is also asked
  // for while the loader shows.
  useFetchOnActivation(liveSession._id);
  if (!hasEntered) return <LiveLoader search={search} />;

  return (
    <View style={styles.page}>
      <LiveSessionHeader
        title={lesson.title}
        date={formatSessionDate(liveSession)}
        design={design}
        search={search}
        disableCloseConfirm={isLiveFinishedScreen(liveSession)}
      />
      <LiveSessionLayout {...props} design={design} isLarge={isLarge} />
      {!isPresenter && <LiveLearnerStatusLine {...props} design={design} />}
    </View>
  );
}

/** Makes up for the updates that an app in the background has missed. */
function useFetchOnActivation(sessionId: Id) {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector(isAppActive);
  // Runs on mount, on a change of session and on each change of isActive; when the app goes to the
  // background it runs too, but asks for nothing.
  useEffect(() => {
    if (isActive) dispatch(askForSession(sessionId));
  }, [dispatch, isActive, sessionId]);
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: white } });
