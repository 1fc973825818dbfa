import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsEditionStackNavigator() {
  return <PlaceholderPage title="Tip editor" />;
}
