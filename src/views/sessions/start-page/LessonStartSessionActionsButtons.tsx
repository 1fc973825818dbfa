import { View } from 'react-native';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { Placeholder } from '#/views/components/Placeholder';
import type { BlockProps } from '#/views/lesson-start/useLessonStartProps';

type Props = BlockProps<'design' | 'user'> & { session: LessonSession | undefined };

export function LessonStartSessionActionsButtons(_props: Props) {
  return (
    <View>
      <Placeholder feature="Registration" />
    </View>
  );
}
