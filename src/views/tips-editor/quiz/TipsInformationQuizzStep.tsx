import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsInformationQuizzStep() {
  return <PlaceholderPage title="Quiz" />;
}
