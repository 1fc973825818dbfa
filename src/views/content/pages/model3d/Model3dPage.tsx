import { PlaceholderContent } from '../../frame/PlaceholderContent';
import type { PageProps } from '../../pageProps';

export function Model3dPage({ notion, design }: PageProps) {
  return <PlaceholderContent feature="3D model" notion={notion} design={design} />;
}
