/*
 * Picks the way to show a document: a PDF that can't be shown here is opened elsewhere, another
 * PDF loads from its own address, and other documents go through a reader address that carries the
 * access token.
 */
import { Platform } from 'react-native';
import { getAccessToken } from '#/models/user/selectors';
import { canShowPdf } from '#/platform/documents/PdfView';
import { getDocsReaderUrl } from '#/services/content/addresses';
import { openUrl } from '#/services/links/openUrl';
import { useAppSelector } from '#/store/hooks';
import type { PageProps } from '../../pageProps';
import { OutsideContent } from '../../web/OutsideContent';
import { WebContentOpenedElsewhere } from '../web/WebContentOpenedElsewhere';

export function DocumentContentPage(page: PageProps<'lesson'>) {
  // Without a document both are undefined, and `uri` stays undefined too, as no reader address is
  // built without a file.
  const { type, file } = page.notion.documentContent ?? {};
  const accessToken = useAppSelector(getAccessToken);
  const isPdf = type === 'pdf';
  if (isPdf && !canShowPdf) return <WebContentOpenedElsewhere {...page} onOpen={() => openUrl(file?.url)} />;

  // No web view shows another document by itself: a browser would download it.
  const uri = isPdf || !file?.url ? file?.url : getDocsReaderUrl({ docUrl: file.url, accessToken });
  return <OutsideContent {...page} uri={uri} isPdf={isPdf && Platform.OS !== 'web'} disableAnimation />;
}
