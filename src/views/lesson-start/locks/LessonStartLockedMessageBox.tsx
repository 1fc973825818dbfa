import type { StyleProp, ViewStyle } from 'react-native';
import { LockedContentIcon } from '#/views/catalogue/lessons/lessonIcons';
import { MessageBox } from '#/views/components/messages/MessageBox';

type Props = { title: string; description?: string; style?: StyleProp<ViewStyle> };

export function LessonStartLockedMessageBox(props: Props) {
  return <MessageBox {...props} Icon={LockedContentIcon} />;
}
