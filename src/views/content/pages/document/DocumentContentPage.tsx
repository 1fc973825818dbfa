import { Platform } from 'react-native';
import type { PageProps } from '../../pageProps';
import { OutsideContent } from '../../web/OutsideContent';

export function DocumentContentPage(page: PageProps) {
  const { type, file } = page.notion.documentContent ?? {};
  return <OutsideContent {...page} uri={file?.url} isPdf={type === 'pdf' && Platform.OS !== 'web'} disableAnimation />;
}
