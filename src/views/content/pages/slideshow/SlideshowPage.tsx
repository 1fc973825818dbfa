import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function SlideshowPage({ notion, design, onEnd }: PageProps<'onEnd'>) {
  return <PlaceholderContent feature="Slideshow" notion={notion} design={design} onNext={onEnd} />;
}
