import { StyleSheet, View } from 'react-native';
import { isEmpty } from '#/models/helpers/collections';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { LessonAuthorLine } from '#/views/catalogue/authors/LessonAuthorLine';
import type { BlockProps } from '../useLessonStartProps';
import { LessonSessionPresentersLine } from './LessonSessionPresentersLine';
import { AUDIENCE_LINES } from './lessonFacts';

type Props = BlockProps<'design' | 'lessonActivity' | 'canShowUserProfilePages' | 'onlyShowSessions'> & {
  lessonSession: LessonSession | undefined;
};

export function LessonStartInfoLines(props: Props) {
  const { lesson, design, lessonActivity, canShowUserProfilePages: enableGoToProfile } = props;
  if (props.onlyShowSessions) {
    return <LessonSessionPresentersLine lessonSession={props.lessonSession} enableGoToProfile={enableGoToProfile} />;
  }
  if (isEmpty(lessonActivity)) return null;

  const line = { lesson, lessonActivity, style: styles.line };
  return (
    <View style={styles.row}>
      {design.displayLessonAuthor && (
        <LessonAuthorLine
          lesson={lesson}
          style={styles.line}
          profileImageSize={20}
          enableGoToProfile={enableGoToProfile}
        />
      )}
      {Object.entries(AUDIENCE_LINES).map(([name, Line]) => (
        <Line key={name} {...line} {...(name === 'shares' && { iconColor: design.mainColor })} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 20 },
  line: { gap: 8 },
});
