import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function BattleFinish() {
  return <PlaceholderPage title="Battle result" />;
}
