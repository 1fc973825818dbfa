import { ScrollView, type ScrollViewProps } from 'react-native';
import { Placeholder } from '#/views/components/Placeholder';
import type { OnLinkPress } from '#/views/lesson-start/large/lessonStartTab';
import { LessonStartDescriptionContent } from '#/views/lesson-start/sections/LessonStartDescriptionContent';
import type { BlockProps, LessonStartProps } from '#/views/lesson-start/useLessonStartProps';

type Props = BlockProps<'design' | 'sessions' | 'canShowForum'> &
  Pick<ScrollViewProps, 'style' | 'contentContainerStyle'> & {
    actualUser: LessonStartProps['user'];
    numberOfSessions?: number;
    showSessionsLink: boolean;
    seeMoreSessions: boolean;
    revertLinkIcon: boolean;
    onLinkPress: OnLinkPress;
  };

export function LessonStartSessionsContent({ lesson, style, contentContainerStyle }: Props) {
  return (
    <ScrollView style={style} contentContainerStyle={contentContainerStyle}>
      <LessonStartDescriptionContent lesson={lesson} />
      <Placeholder feature="Training sessions" />
    </ScrollView>
  );
}
