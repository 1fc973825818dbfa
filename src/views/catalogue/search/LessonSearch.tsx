import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonSearch() {
  return <PlaceholderPage title="Search" />;
}
