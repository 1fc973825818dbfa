import { ScrollView, StyleSheet, View } from 'react-native';
import { getLessonLock } from '#/models/lessons/startPage';
import { LessonStartDiscussion } from '#/views/feed/discussions/LessonStartDiscussion';
import { LessonStartRankingContent } from '#/views/ranking/lesson/LessonStartRankingContent';
import { LessonStartSessionsContent } from '#/views/sessions/start-page/LessonStartSessionsContent';
import {
  LARGE_CONTENT_MARGIN_RIGHT,
  LARGE_CONTENT_PADDING_RIGHT,
  LARGE_CONTENT_VERTICAL_PADDING,
  LARGE_CONTENT_WIDTH,
  LARGE_SESSION_FULL_WIDTH,
} from '../layoutConstants';
import { LessonStartLargeLock } from '../locks/LessonStartLargeLock';
import type { BlockProps, LessonStartProps } from '../useLessonStartProps';
import { LessonStartBasicContent } from './LessonStartBasicContent';
import { LessonStartTab, type OnLinkPress, ROWS_IN_SECTION } from './lessonStartTab';

type Props = LessonStartProps & BlockProps & { activedTab: LessonStartTab | undefined; onLinkPress: OnLinkPress };

/** The large layout's content column: an open tab, else the sessions, the lock or the lesson's own content. */
export function LessonStartContentContainer(props: Props) {
  const { lesson, design, user, rankings, sessions, activedTab, onLinkPress } = props;

  if (activedTab === LessonStartTab.COMMENTS) {
    return (
      <View style={[styles.column, styles.content]}>
        <LessonStartDiscussion lessonId={lesson._id} onReturn={onLinkPress()} />
      </View>
    );
  }

  if (props.onlyShowSessions) {
    const isWide = activedTab === LessonStartTab.SESSIONS;
    const showsAll = isWide && sessions.length > 0;
    return (
      <LessonStartSessionsContent
        {...{ design, lesson, sessions, onLinkPress }}
        actualUser={user}
        retrySessions={props.retrySessions}
        canShowForum={props.canShowForum}
        showSessionsLink={sessions.length > ROWS_IN_SECTION}
        seeMoreSessions={showsAll}
        revertLinkIcon={showsAll}
        numberOfSessions={showsAll ? undefined : ROWS_IN_SECTION}
        style={isWide ? styles.wideColumn : styles.column}
        contentContainerStyle={styles.content}
      />
    );
  }

  if (activedTab === LessonStartTab.RANKING && rankings.length > 0) {
    return (
      <LessonStartRankingContent
        rankings={rankings}
        design={design}
        actualUser={user}
        seeMoreRankings
        revertLinkIcon
        showRankingLink={rankings.length > ROWS_IN_SECTION}
        onLinkPress={onLinkPress(LessonStartTab.RANKING)}
        disableItems={!props.canShowUserProfilePages}
        style={styles.column}
        contentContainerStyle={styles.content}
      />
    );
  }

  const lock = getLessonLock(lesson, props.allLessonsActive, props.integrationType, props.now);
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.column} contentContainerStyle={styles.content}>
      {lock ? <LessonStartLargeLock {...props} lock={lock} /> : <LessonStartBasicContent {...props} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    width: LARGE_CONTENT_WIDTH + LARGE_CONTENT_PADDING_RIGHT,
    marginRight: LARGE_CONTENT_MARGIN_RIGHT,
  },
  wideColumn: { flex: 1, width: LARGE_SESSION_FULL_WIDTH },
  content: {
    flexGrow: 1,
    paddingTop: 20,
    paddingRight: LARGE_CONTENT_PADDING_RIGHT,
    paddingBottom: LARGE_CONTENT_VERTICAL_PADDING,
  },
});
