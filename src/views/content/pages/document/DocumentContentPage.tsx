import { Platform } from 'react-native';
import { getAccessToken } from '#/models/user/selectors';
import { getDocsReaderUrl } from '#/services/content/addresses';
import { useAppSelector } from '#/store/hooks';
import type { PageProps } from '../../pageProps';
import { OutsideContent } from '../../web/OutsideContent';

export function DocumentContentPage(page: PageProps) {
  const { type, file } = page.notion.documentContent ?? {};
  const accessToken = useAppSelector(getAccessToken);
  const isPdf = type === 'pdf';
  // No web view shows another document by itself: a browser would download it.
  const uri = isPdf || !file?.url ? file?.url : getDocsReaderUrl({ docUrl: file.url, accessToken });
  return <OutsideContent {...page} uri={uri} isPdf={isPdf && Platform.OS !== 'web'} disableAnimation />;
}
