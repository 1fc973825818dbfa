import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function MemorizeStackNavigator() {
  return <PlaceholderPage title="Memorization" />;
}
