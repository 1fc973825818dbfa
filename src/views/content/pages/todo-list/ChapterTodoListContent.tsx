import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function ChapterTodoListContent({
  notion,
  design,
}: PageProps<'lesson' | 'lessonActive' | 'chapterIdx' | 'notionIdx'>) {
  return <PlaceholderContent feature="To-do list" notion={notion} design={design} />;
}
