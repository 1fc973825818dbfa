/*
 * Draws a lesson's views line with a fixed icon size and no icon label; `mainColor` is taken out
 * of the props and handed on as `iconColor`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { LessonViewsLine } from '../info/infoLines';

type Props = {
  lesson: Lesson;
  lessonActivity?: LessonActivity;
  mainColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
};

export function LessonViewsInfo({ mainColor, ...line }: Props) {
  return <LessonViewsLine {...line} useIconLabel={false} iconColor={mainColor} iconSize={15} />;
}
