import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { getLessonNbrOfRatings } from '#/models/lessons/lessonMetrics';
import { getLessonAuthors, LessonAuthorLine } from '../../authors/LessonAuthorLine';
import { LessonRatingsLine, LessonViewsLine } from './infoLines';
import { InfoSeparator } from './LessonByline';
import { LessonTypeLine } from './LessonTypeLine';

type Props = {
  lesson: Lesson;
  lessonActivity?: LessonActivity;
  design: Design;
  showLessonType?: boolean;
  disableShowAuthors?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function LessonSocialInfoBar({ lesson, lessonActivity, design, ...props }: Props) {
  return (
    <View style={[styles.row, props.style]}>
      {props.showLessonType && (
        <>
          <LessonTypeLine lesson={lesson} iconColor={design.mainColor} />
          <InfoSeparator />
        </>
      )}
      {design.displayLessonAuthor && getLessonAuthors(lesson).length > 0 && (
        <>
          <LessonAuthorLine lesson={lesson} profileImageSize={16} disableShowAuthors={props.disableShowAuthors} />
          <InfoSeparator />
        </>
      )}
      <LessonViewsLine lesson={lesson} lessonActivity={lessonActivity} />
      {getLessonNbrOfRatings(lesson, lessonActivity) > 0 && (
        <LessonRatingsLine lesson={lesson} lessonActivity={lessonActivity} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
