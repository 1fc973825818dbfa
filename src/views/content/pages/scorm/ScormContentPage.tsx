import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function ScormContentPage({
  notion,
  design,
}: PageProps<'lesson' | 'chapterIdx' | 'notionIdx' | 'onNext' | 'triggerLessonFinish'>) {
  return <PlaceholderContent feature="SCORM module" notion={notion} design={design} />;
}
