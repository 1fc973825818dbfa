import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function DocumentContentPage({ notion, design }: PageProps) {
  return <PlaceholderContent feature="Document" notion={notion} design={design} />;
}
