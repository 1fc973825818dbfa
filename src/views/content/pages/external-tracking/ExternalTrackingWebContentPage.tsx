import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function ExternalTrackingWebContentPage({ notion, design }: PageProps<'lesson' | 'lessonActive'>) {
  return <PlaceholderContent feature="External course" notion={notion} design={design} />;
}
