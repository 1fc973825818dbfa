import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonStackNavigator() {
  return <PlaceholderPage title="Capsule" />;
}
