import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function VideoContentPage({
  notion,
  design,
}: PageProps<'isActive' | 'rootNotion' | 'lesson' | 'contentPageIndex' | 'onEnd'>) {
  return <PlaceholderContent feature="Video" notion={notion} design={design} />;
}
