import type { Lesson } from '#/models/lessons/lesson';
import type { Id } from '#/models/types';
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function LessonSessionContainer(_props: { lesson: Lesson; liveSessionId: Id }) {
  return <PlaceholderPage title="Live session" />;
}
