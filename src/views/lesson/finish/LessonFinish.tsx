import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonFinish() {
  return <PlaceholderPage title="Capsule completed" />;
}
