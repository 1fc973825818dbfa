import type { StyleProp, ViewStyle } from 'react-native';
import type { Lesson, LessonActivity } from '#/models/lessons/lesson';
import { getLessonRating } from '#/models/lessons/lessonMetrics';
import { useRating } from '../info/infoLines';
import { StarRatingBar } from './StarRatingBar';

type Props = {
  lesson: Lesson;
  lessonActivity?: LessonActivity;
  mainColor?: string;
  size?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  starStyle?: StyleProp<ViewStyle>;
};

export function LessonRatingStars({ lesson, lessonActivity, mainColor, size, ...bar }: Props) {
  const rating = getLessonRating(lesson, lessonActivity);
  const { spoken } = useRating(lesson, lessonActivity);
  return <StarRatingBar {...bar} rating={rating} label={spoken} starSize={size} fullStarColor={mainColor} />;
}
