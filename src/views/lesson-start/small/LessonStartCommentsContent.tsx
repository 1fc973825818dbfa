import type { StyleProp, ViewStyle } from 'react-native';
import { goToDiscussionListLesson } from '#/navigation/actions/discussions';
import { useAppDispatch } from '#/store/hooks';
import { MessageIcon } from '#/views/components/icons/MessageIcon';
import { LessonStartContentCommonButton } from '../sections/LessonStartContentCommonButton';
import { useCommentsLabel } from '../sections/useCommentsLabel';
import type { BlockProps } from '../useLessonStartProps';

type Props = BlockProps<'design'> & { isTablet: boolean; style?: StyleProp<ViewStyle> };

export function LessonStartCommentsContent({ lesson, design, isTablet, style }: Props) {
  const dispatch = useAppDispatch();
  return (
    <LessonStartContentCommonButton
      design={design}
      label={useCommentsLabel(lesson)}
      Icon={MessageIcon}
      useLargeVersion={isTablet}
      onPress={() => dispatch(goToDiscussionListLesson({ _lessonId: lesson._id }))}
      style={style}
    />
  );
}
