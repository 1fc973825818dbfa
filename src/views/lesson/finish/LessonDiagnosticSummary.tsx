import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonDiagnosticSummary() {
  return <PlaceholderPage title="Self-evaluation" />;
}
