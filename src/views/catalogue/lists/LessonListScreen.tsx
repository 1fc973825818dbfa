import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonListScreen() {
  return <PlaceholderPage title="Capsules" />;
}
