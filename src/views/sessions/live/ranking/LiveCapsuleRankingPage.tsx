/*
 * Shows the ranking of a live session on the design's main colour, in one of two forms. While
 * other questions are still to come, a titled list holds the ranking lines; once the current
 * question is the lesson's last, a podium and the top places head the list and the remaining lines
 * follow. Both forms take their lines from getLiveSessionRankings with the same optional limit,
 * and both end in Lines, which owns the scrolling, the row keys and the highlight of the current
 * user.
 */
import type { ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getLiveQuestions } from '#/models/lessons/lessonQuestions';
import type { SessionRankingLine } from '#/models/sessions/lessonSession';
import { getLiveSessionRankings } from '#/models/sessions/live/rankings';
import { isSessionWithSignature } from '#/models/sessions/signatures';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, white } from '#/views/components/theme/palette';
import type { SessionScreenProps } from '../../useSession';
import { LiveRankingLine } from './LiveRankingLine';
import { LiveRankingTopThree } from './LiveRankingTopThree';
import { PodiumDrawing } from './PodiumDrawing';

type Props = SessionScreenProps<'liveSession' | 'currentUserId'> & { limit?: number };

/** After the lesson's last question the ranking is final, also where content pages still follow. */
export function LiveCapsuleRankingPage({ lesson, ...props }: Props & { lesson: Lesson }) {
  // The ids are compared rather than positions: with live questions q1, q2 and q3, the page turns
  // final when the session's current question is q3, and stays so for as long as that id does not
  // change.
  const isFinal = props.liveSession.statusData?._currentQuestionId === getLiveQuestions(lesson).at(-1)?._id;
  return (
    <View style={[styles.screen, { backgroundColor: props.design.mainColor }]}>
      {isFinal ? <LiveFinalRanking {...props} /> : <LiveRankingList {...props} />}
    </View>
  );
}

function LiveRankingList(props: Props) {
  const { rankings } = getLiveSessionRankings(props.liveSession, props.limit);
  return <Lines {...props} lines={rankings} header={<LiveRankingHeader textColor={props.design.mainColorText} />} />;
}

function LiveRankingHeader({ textColor }: { textColor: string }) {
  const t = useTranslation();
  return (
    <Text role="heading" aria-level={2} style={[styles.title, { color: textColor }]}>
      {t('global-user:liveRankingTitle')}
    </Text>
  );
}

function LiveFinalRanking(props: Props) {
  const { liveSession, design } = props;
  const t = useTranslation();
  const isLarge = useAppSelector(isLargeScreen);
  const isSigned = isSessionWithSignature(liveSession);
  const { rankingsTop, rankingsRemaining } = getLiveSessionRankings(liveSession, props.limit);
  // With no top places there is nothing to put on the podium, so only the coloured background of
  // the page stays. The hooks above must run before this return, as React needs the same hooks on
  // each render.
  if (rankingsTop.length === 0) return null;

  // A signed session also shows a notice under the drawing, so the large podium shrinks from 250
  // to 175 high to make room. Small screens keep the 150 high podium either way.
  const largePodium = isSigned ? styles.podiumAboveNotice : styles.largePodium;
  const header = (
    <View style={styles.finalHeader}>
      <PodiumDrawing color={design.mainColor} style={isLarge ? largePodium : styles.podium} />
      {isSigned && <Text style={styles.notice}>{t('global-user:live.ranking.signatureInfo')}</Text>}
      <LiveRankingTopThree design={design} rankingsTop={rankingsTop} />
    </View>
  );
  return (
    <Lines {...props} lines={rankingsRemaining} header={header} style={[styles.final, isLarge && styles.largeFinal]} />
  );
}

type LinesProps = Props & { lines: readonly SessionRankingLine[]; header: ReactElement; style?: StyleProp<ViewStyle> };

/**
 * The userId is the row key, so a user may stand only once in lines. The header scrolls along with
 * the rows, and the caller's style comes after styles.list and can override it.
 */
function Lines({ lines, header, style, design, currentUserId }: LinesProps) {
  return (
    <FlatList
      tabIndex={0}
      data={lines}
      keyExtractor={({ userId }) => userId}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      windowSize={3}
      bounces={false}
      ListHeaderComponent={header}
      renderItem={({ item }) => (
        <LiveRankingLine
          rankingLine={item}
          design={design}
          isHighlighted={item.userId === currentUserId}
          style={styles.line}
        />
      )}
      contentContainerStyle={[styles.list, style]}
    />
  );
}

/**
 * The flexGrow of list stretches the content to the full height, so the white of final also covers
 * the space below a short ranking. In largeFinal the horizontal padding of 48 wins over the
 * general 16, which still holds above and below.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { flexGrow: 1, padding: 16 },
  line: { alignSelf: 'center', maxWidth: 600, marginBottom: 8 },
  title: { marginTop: 8, marginBottom: 20, fontSize: 26, fontWeight: 'bold', textAlign: 'center' },
  final: { backgroundColor: white },
  largeFinal: { paddingHorizontal: 48 },
  finalHeader: { alignItems: 'center', gap: 16, marginBottom: 16 },
  podium: { width: '80%', height: 150 },
  largePodium: { width: '100%', maxWidth: 600, height: 250 },
  podiumAboveNotice: { width: '100%', maxWidth: 450, height: 175 },
  notice: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: darkGrey500 },
});
