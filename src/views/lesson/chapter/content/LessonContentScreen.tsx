import type { RouteProp } from '@react-navigation/native';
import type { ChapterStackParams } from '#/navigation/routes/routeParams';
import { useOpenPart } from '../useOpenPart';
import { ChapterContent } from './ChapterContent';

export function LessonContentScreen({ route }: { route: RouteProp<ChapterStackParams, 'LessonContent'> }) {
  const open = useOpenPart('LessonContent');
  if (!open) return null;
  return <ChapterContent key={open.chapter._id} {...open} contentPageIndex={route.params.contentPageIndex} isFocused />;
}
