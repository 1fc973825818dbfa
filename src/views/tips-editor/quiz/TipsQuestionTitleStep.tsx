import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsQuestionTitleStep() {
  return <PlaceholderPage title="Question" />;
}
