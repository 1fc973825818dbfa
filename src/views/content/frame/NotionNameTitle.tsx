/*
 * Shows the name of a page in a band of the design's main colour.
 */
import { getNotionName } from '#/models/chapters/notions';
import type { PageProps } from '../pageProps';
import { TitleBand } from './TitleBand';

export function NotionNameTitle({ notion, design }: PageProps) {
  return <TitleBand title={getNotionName(notion)} color={design.mainColor} />;
}
