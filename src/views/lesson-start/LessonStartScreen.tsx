import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonStartScreen() {
  return <PlaceholderPage title="Start of a capsule" />;
}
