/*
 * Shows the live sessions of one tab (ongoing, upcoming or finished) as a list divided by day. The
 * three exported components differ only in the status they pass on, and that status picks the
 * function that chooses the sessions, the texts of the empty list and a flag for the rows.
 * Sessions and lessons come from the store and the current time from a hook; the chosen sessions
 * are then filtered, grouped by day and turned into sections on each render. A press on a row
 * dispatches the navigation to its lesson, together with the session's id.
 */
import { useIsFocused } from '@react-navigation/native';
import { SectionList, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { getAllLiveAvailableLessons, indexLessons } from '#/models/lessons/mergedLessons';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { ListedSession } from '#/models/sessions/live/liveLists';
import {
  filterProtectedLiveSessions,
  formatLiveSessionsForSectionList,
  getFinishedLiveSessions,
  getUpcomingLiveSessions,
  groupSessionsByDay,
} from '#/models/sessions/live/liveLists';
import { currentLiveSessions } from '#/models/sessions/liveSessions';
import { getOngoingLiveSessions } from '#/models/sessions/ongoingSessions';
import { SESSION_STATUSES } from '#/models/sessions/sessionEnums';
import { getSessionRoom } from '#/models/sessions/sessionFields';
import type { ValueOf } from '#/models/types';
import { getUserId } from '#/models/user/selectors';
import { goToLesson } from '#/navigation/actions/lesson';
import { Inert } from '#/platform/input/Inert';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { UnlessMissing } from '#/views/catalogue/lists/UnlessMissing';
import { useNow } from '#/views/components/hooks/useMinute';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { Text } from '#/views/components/text/Text';
import { darkBlue300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { NoSessionsDrawing } from '../NoSessionsDrawing';
import { PlaceIcon, RemoteIcon } from '../sessionIcons';
import { LiveItem } from './LiveItem';

/**
 * These values are also the keys of SESSIONS_OF and a segment of the translation keys of the empty
 * list, so all three must agree.
 */
type Tab = ValueOf<typeof SESSION_STATUSES>;

export const OngoingLiveSessionList = () => <LiveSessionTabList currentTab={SESSION_STATUSES.ONGOING} />;

export const UpcomingLiveSessionList = () => <LiveSessionTabList currentTab={SESSION_STATUSES.UPCOMING} />;

export const FinishedLiveSessionList = () => <LiveSessionTabList currentTab={SESSION_STATUSES.FINISHED} />;

/**
 * The Record type demands an entry for each status, so a new status doesn't compile until it has
 * its function here. Each function is handed the sessions and the current time.
 */
const SESSIONS_OF: Record<Tab, (sessions: readonly LessonSession[], now: number) => readonly LessonSession[]> = {
  ongoing: getOngoingLiveSessions,
  upcoming: getUpcomingLiveSessions,
  finished: getFinishedLiveSessions,
};

function LiveSessionTabList({ currentTab }: { currentTab: Tab }) {
  const dispatch = useAppDispatch();
  const design = useDesign();
  // The time is an argument of the choice, so the same store content can give another list at a
  // later render. The function taken from the table is a plain one, not a hook, so a change of tab
  // leaves the order of the hooks as it was.
  const sessions = filterProtectedLiveSessions(SESSIONS_OF[currentTab](useAppSelector(currentLiveSessions), useNow()));
  // A lookup by lesson id, so that a row finds its lesson without a search through them all.
  const lessons = indexLessons(useAppSelector(getAllLiveAvailableLessons));
  const userId = useAppSelector(getUserId);
  const isLarge = useAppSelector(isDesktop);

  const renderSession = ({ item: session }: { item: ListedSession }) => {
    const lesson = lessons[session._lessonId ?? ''];
    // LiveItem and the press both need the lesson, so a session whose lesson isn't among the
    // available ones draws no row.
    if (!lesson) return null;
    return (
      <View style={styles.item}>
        {session.displayRoom && <RoomLine session={session} color={design.mainColor} />}
        <LiveItem
          {...{ session, lesson, userId, isLarge }}
          isFinishedTab={currentTab === SESSION_STATUSES.FINISHED}
          onPress={() => dispatch(goToLesson(lesson, { liveSessionId: session._id }))}
        />
      </View>
    );
  };

  // The list stays mounted when its screen loses the focus, and only the flag of the wrapper
  // changes. SectionList draws the empty component when there are no sections at all.
  return (
    <Inert when={!useIsFocused()}>
      <SectionList
        tabIndex={0}
        sections={formatLiveSessionsForSectionList(groupSessionsByDay(sessions, 'L'))}
        keyExtractor={({ _id }) => _id}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => (
          <Text role="heading" aria-level={2} style={styles.day}>
            {section.title}
          </Text>
        )}
        renderItem={renderSession}
        ListEmptyComponent={
          <UnlessMissing needs={['lessons', 'liveSessions']}>
            <LiveSessionListEmpty currentTab={currentTab} />
          </UnlessMissing>
        }
        contentContainerStyle={styles.list}
      />
    </Inert>
  );
}

/**
 * Icon and text are decided apart: onsite picks the icon, while the text falls back on the
 * translated remote label only if the room is null or undefined.
 */
function RoomLine({ session, color }: { session: LessonSession; color: string }) {
  const t = useTranslation();
  return (
    <IconTextInfo
      Icon={session.onsite ? PlaceIcon : RemoteIcon}
      text={getSessionRoom(session) ?? t('global-user:lessonsSessions.locationRemoteName')}
      textColor={color}
      iconColor={color}
      textStyle={styles.bold}
    />
  );
}

/**
 * The status is part of the translation key, so each one needs a primary and a secondary text: the
 * upcoming tab reads global-user:live.upcoming.emptyLabels.primary.
 */
function LiveSessionListEmpty({ currentTab }: { currentTab: Tab }) {
  const t = useTranslation();
  return (
    <View style={styles.empty}>
      <NoSessionsDrawing width={260} height={230} />
      <Text style={[styles.emptyText, styles.bold]}>{t(`global-user:live.${currentTab}.emptyLabels.primary`)}</Text>
      <Text style={styles.emptyText}>{t(`global-user:live.${currentTab}.emptyLabels.secondary`)}</Text>
    </View>
  );
}

/**
 * flexGrow stretches the content of a short list to the full height, which gives the flex of the
 * empty component room to centre its drawing; a long list still scrolls.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 90 },
  day: { marginTop: 18, fontSize: 14, fontWeight: 'bold', color: darkBlue300 },
  item: { gap: 8, marginTop: 10 },
  bold: { fontWeight: 'bold' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, paddingTop: 16 },
  emptyText: { maxWidth: 330, fontSize: 15, textAlign: 'center', color: darkBlue300 },
});
