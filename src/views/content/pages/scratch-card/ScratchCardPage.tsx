import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function ScratchCardPage({ notion, design }: PageProps<'isActive'>) {
  return <PlaceholderContent feature="Scratch card" notion={notion} design={design} />;
}
