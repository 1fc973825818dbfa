import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsQuestionContextStep() {
  return <PlaceholderPage title="Context of the question" />;
}
