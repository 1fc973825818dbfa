import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function H5PContentPage({ notion, design }: PageProps<'lesson' | 'lessonActive' | 'chapterIdx' | 'notionIdx'>) {
  return <PlaceholderContent feature="Interactive content" notion={notion} design={design} />;
}
