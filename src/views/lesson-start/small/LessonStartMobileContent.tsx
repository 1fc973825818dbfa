import { StyleSheet, View } from 'react-native';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LessonStartMobileRankingContent } from '#/views/ranking/lesson/LessonStartMobileRankingContent';
import { LessonStartMobileSessions } from '#/views/sessions/start-page/LessonStartMobileSessions';
import { CapsuleStartStatus } from '../info/CapsuleStartStatus';
import { LessonStartKeyFigures } from '../info/LessonStartKeyFigures';
import { LessonStartMobileDetails } from '../info/LessonStartMobileDetails';
import { MOBILE_COLUMN_PADDING, MOBILE_COLUMN_WIDTH } from '../layoutConstants';
import { LessonStartActivationContent } from '../locks/LessonStartActivationContent';
import { LessonStartRecommandationContent } from '../sections/LessonStartRecommandationContent';
import type { BlockProps, LessonStartProps } from '../useLessonStartProps';
import { LessonStartCommentsContent } from './LessonStartCommentsContent';

type Props = LessonStartProps &
  BlockProps & { isLessonLocked: boolean; isTablet: boolean; onSeeOtherDatesPress: () => void };

export function LessonStartMobileContent(props: Props) {
  return (
    <View style={styles.column}>
      <CapsuleStartStatus lesson={props.lesson} style={styles.status} />
      {props.onlyShowSessions ? (
        <LessonStartMobileSessions {...props} />
      ) : (
        <>
          <LessonStartMobileMainInfo {...props} />
          {!props.isLessonLocked && <AroundTheLesson {...props} />}
        </>
      )}
    </View>
  );
}

function LessonStartMobileMainInfo(props: Props) {
  const { lesson, dimensions } = props;
  return (
    <View>
      <Text role="heading" style={styles.title}>
        {lesson.title}
      </Text>
      {!props.isLessonLocked && (
        <>
          <LessonStartMobileDetails {...props} />
          <LessonStartKeyFigures lesson={lesson} containerWidth={Math.min(dimensions.width, MOBILE_COLUMN_WIDTH)} />
        </>
      )}
      <LessonStartActivationContent {...props} />
    </View>
  );
}

function AroundTheLesson(props: Props) {
  const { lesson, design, user, rankings, recommandedLessons, isTablet } = props;
  return (
    <>
      {props.canShowForum && <LessonStartCommentsContent {...{ lesson, design, isTablet }} />}
      {props.canShowRanking && rankings.length > 0 && (
        <LessonStartMobileRankingContent
          {...{ user, design, rankings, isTablet }}
          disableItems={!props.canShowUserProfilePages}
        />
      )}
      {recommandedLessons.length > 0 && (
        <LessonStartRecommandationContent {...{ recommandedLessons, design }} side={MOBILE_COLUMN_PADDING} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', padding: MOBILE_COLUMN_PADDING },
  status: { alignSelf: 'flex-start', marginBottom: 5 },
  title: { marginBottom: 8, fontSize: 25, lineHeight: 34, fontWeight: 'bold', color: darkGrey500 },
});
