import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonSummaryScreen() {
  return <PlaceholderPage title="Summary" />;
}
