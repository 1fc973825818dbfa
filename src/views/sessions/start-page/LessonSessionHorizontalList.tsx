import type { ScrollViewProps } from 'react-native';
import { Placeholder } from '#/views/components/Placeholder';
import type { BlockProps, LessonStartProps } from '#/views/lesson-start/useLessonStartProps';

type Props = BlockProps<'design' | 'sessions'> & ScrollViewProps & { actualUser: LessonStartProps['user'] };

export function LessonSessionHorizontalList(_props: Props) {
  return <Placeholder feature="Dates of the sessions" />;
}
