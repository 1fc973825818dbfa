import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonChapterStackNavigator() {
  return <PlaceholderPage title="Chapter" />;
}
