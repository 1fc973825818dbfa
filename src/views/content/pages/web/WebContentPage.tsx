import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function WebContentPage({ notion, design }: PageProps<'lesson'>) {
  return <PlaceholderContent feature="Web page" notion={notion} design={design} />;
}
