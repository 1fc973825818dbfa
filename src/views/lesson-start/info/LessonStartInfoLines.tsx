import { StyleSheet, View } from 'react-native';
import { isEmpty } from '#/models/helpers/collections';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { LessonAuthorLine } from '#/views/catalogue/authors/LessonAuthorLine';
import { LessonRatingsLine, LessonViewsLine } from '#/views/catalogue/lessons/info/infoLines';
import type { BlockProps } from '../useLessonStartProps';
import { LessonSessionPresentersLine } from './LessonSessionPresentersLine';
import { LessonSharesLine } from './startInfoLines';

type Props = BlockProps<'design' | 'lessonActivity' | 'canShowUserProfilePages' | 'onlyShowSessions'> & {
  lessonSession: LessonSession | undefined;
};

export function LessonStartInfoLines(props: Props) {
  const { lesson, design, lessonActivity, canShowUserProfilePages: enableGoToProfile } = props;
  if (props.onlyShowSessions) {
    return <LessonSessionPresentersLine lessonSession={props.lessonSession} enableGoToProfile={enableGoToProfile} />;
  }
  if (isEmpty(lessonActivity)) return null;

  const line = { lesson, style: styles.line };
  return (
    <View style={styles.row}>
      {design.displayLessonAuthor && (
        <LessonAuthorLine {...line} profileImageSize={20} enableGoToProfile={enableGoToProfile} />
      )}
      <LessonRatingsLine {...line} lessonActivity={lessonActivity} />
      <LessonSharesLine {...line} lessonActivity={lessonActivity} iconColor={design.mainColor} />
      <LessonViewsLine {...line} lessonActivity={lessonActivity} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 20 },
  line: { gap: 8 },
});
