import { ScrollView, StyleSheet, View } from 'react-native';
import { useKeptState } from '#/views/components/hooks/useKeptState';
import { white } from '#/views/components/theme/palette';
import { LessonStartSessionArea } from '#/views/sessions/start-page/LessonStartSessionArea';
import { LessonStartError } from '../LessonStartError';
import { LessonStartLoader } from '../LessonStartLoader';
import { LARGE_CONTENT_VERTICAL_PADDING, LARGE_FULL_WIDTH, LARGE_SESSION_FULL_WIDTH } from '../layoutConstants';
import type { LessonStartProps } from '../useLessonStartProps';
import { LessonStartContentContainer } from './LessonStartContentContainer';
import { LessonStartLargeHeader } from './LessonStartLargeHeader';
import { LessonStartLessonSidebar } from './LessonStartLessonSidebar';
import { LessonStartTab, type OnLinkPress } from './lessonStartTab';

const MIN_HEIGHT = 650;
const MAX_HEIGHT = 860;
const MARGIN = 30;
const MIN_HEIGHT_FOR_SIDE_TITLE = 760;

export function LessonStartInnerLarge(props: LessonStartProps) {
  const { design, lessonErrorCode, onlyShowSessions, nextSession, sessions, dimensions } = props;
  const [tab, setTab] = useKeptState<LessonStartTab | undefined>('tab of the start page', undefined);
  const onLinkPress: OnLinkPress = (wanted) => () => setTab((open) => (open ? undefined : wanted));

  const lesson = props.isLoading || lessonErrorCode ? undefined : props.lesson;
  const areSessionsOpen = tab === LessonStartTab.SESSIONS;
  const hideTitle = dimensions.height < MIN_HEIGHT_FOR_SIDE_TITLE;
  const height = Math.max(MIN_HEIGHT, Math.min(MAX_HEIGHT, dimensions.height - 2 * MARGIN));

  return (
    // A window may be lower than the card.
    <ScrollView contentContainerStyle={styles.page}>
      <View style={[styles.card, { height }]}>
        <LessonStartLargeHeader {...props} isExpanded={areSessionsOpen} />
        {lesson && !areSessionsOpen && (
          <View style={[styles.side, { width: onlyShowSessions ? LARGE_SESSION_FULL_WIDTH : LARGE_FULL_WIDTH }]}>
            {onlyShowSessions ? (
              <LessonStartSessionArea
                {...{ design, lesson, hideTitle }}
                user={props.user}
                session={nextSession}
                hasFailed={props.retrySessions !== undefined}
                nbrOfAvailableSessions={sessions.length}
                onSeeOtherDatesPress={() => setTab(LessonStartTab.SESSIONS)}
              />
            ) : (
              <LessonStartLessonSidebar {...props} lesson={lesson} hideTitle={hideTitle} />
            )}
          </View>
        )}
        {lesson && (
          <LessonStartContentContainer {...props} lesson={lesson} activedTab={tab} onLinkPress={onLinkPress} />
        )}
        {!lesson && !lessonErrorCode && <LessonStartLoader />}
        <LessonStartError design={design} lessonErrorCode={lessonErrorCode} onRetry={props.onLessonErrorRetryPress} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: MARGIN },
  card: {
    width: '100%',
    maxWidth: 1160,
    alignItems: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: white,
  },
  side: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    zIndex: 2,
    alignItems: 'flex-end',
    paddingTop: LARGE_CONTENT_VERTICAL_PADDING,
    pointerEvents: 'box-none',
  },
});
