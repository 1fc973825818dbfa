import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsInformationContentStep() {
  return <PlaceholderPage title="Article" />;
}
