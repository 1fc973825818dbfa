import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function InfographicPage({ notion, design }: PageProps) {
  return <PlaceholderContent feature="Infographic" notion={notion} design={design} />;
}
