import { StyleSheet, View } from 'react-native';
import { darkGrey100 } from '#/views/components/theme/palette';
import { LessonStartRankingContent } from '#/views/ranking/lesson/LessonStartRankingContent';
import { LessonStartDescriptionContent } from '../sections/LessonStartDescriptionContent';
import { LessonStartRecommandationContent } from '../sections/LessonStartRecommandationContent';
import type { BlockProps } from '../useLessonStartProps';
import { LessonStartCommentsContent } from './LessonStartCommentsContent';
import { LessonStartTab, type OnLinkPress, ROWS_IN_SECTION } from './lessonStartTab';

type Props = BlockProps<
  'design' | 'user' | 'rankings' | 'recommandedLessons' | 'canShowRanking' | 'canShowForum' | 'canShowUserProfilePages'
> & { onLinkPress: OnLinkPress };

export function LessonStartBasicContent(props: Props) {
  const { lesson, design, rankings, recommandedLessons, onLinkPress } = props;
  const hasRanking = props.canShowRanking && rankings.length > 0;
  const hasRecommandations = recommandedLessons.length > 0;

  return (
    <View style={styles.blocks}>
      <LessonStartDescriptionContent lesson={lesson} />
      {props.canShowForum && (
        <LessonStartCommentsContent lesson={lesson} onLinkPress={onLinkPress(LessonStartTab.COMMENTS)} />
      )}
      <View style={styles.rule} />
      {hasRanking && (
        <LessonStartRankingContent
          rankings={rankings}
          numberOfRankings={ROWS_IN_SECTION}
          design={design}
          actualUser={props.user}
          showRankingLink={rankings.length > ROWS_IN_SECTION}
          onLinkPress={onLinkPress(LessonStartTab.RANKING)}
          disableItems={!props.canShowUserProfilePages}
        />
      )}
      {hasRanking && hasRecommandations && <View style={styles.rule} />}
      {hasRecommandations && <LessonStartRecommandationContent {...{ recommandedLessons, design }} />}
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { gap: 20 }, rule: { height: 1, backgroundColor: darkGrey100 } });
