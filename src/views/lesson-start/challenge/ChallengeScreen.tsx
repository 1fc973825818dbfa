import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function ChallengeScreen() {
  return <PlaceholderPage title="Sprint" />;
}
