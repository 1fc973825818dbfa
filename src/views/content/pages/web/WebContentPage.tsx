import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { getContentSettings, isPreviewEnvironment } from '#/models/launch/selectors';
import { getAccessToken } from '#/models/user/selectors';
import { isPdfAddress, withParameters } from '#/models/web-content/outsideAddresses';
import { openPopup } from '#/platform/browser/openPopup';
import { canShowPdf } from '#/platform/documents/PdfView';
import { getDocsReaderUrl } from '#/services/content/addresses';
import { openUrl } from '#/services/links/openUrl';
import { useAppSelector } from '#/store/hooks';
import type { PageProps } from '../../pageProps';
import { OutsideContent } from '../../web/OutsideContent';
import { WebContentOpenedElsewhere } from './WebContentOpenedElsewhere';

export function WebContentPage({ lesson, ...page }: PageProps<'lesson'>) {
  const { defaultPageUrl = '', rawLogin } = useAppSelector(getContentSettings);
  const access_token = useAppSelector(getAccessToken);
  const parentMemberId = useAppSelector(getCurrentOwnerMemberId);
  const isPreview = useAppSelector(isPreviewEnvironment);

  const url = page.notion.webContentUrl || defaultPageUrl;
  const { forceExternalBrowser, xframeOptionsAllowed, contentType } = page.notion.webContentMetadata ?? {};
  // Whoever owns the default page has no use for the learner's token.
  const isTraining = Boolean(page.notion.webContentUrl && lesson?.type?.includes('external-wbt'));
  const isWeb = Platform.OS === 'web';
  const isElsewhere = forceExternalBrowser || (isWeb && !xframeOptionsAllowed);

  const outsideUrl = isTraining ? withParameters(url, '&', { access_token, rawLogin, parentMemberId }) : url;
  const reopen = useOutsideWindow(outsideUrl, !isPreview && Boolean(isElsewhere || (isWeb && isTraining)));

  if (isElsewhere) return <WebContentOpenedElsewhere {...page} lesson={lesson} onOpen={reopen} />;
  if (isTraining) {
    const uri = withParameters(url, '&', { rawLogin, access_token, parentMemberId });
    return <OutsideContent {...page} uri={uri} isPdf={false} />;
  }

  const isPdf = contentType === 'pdf' || isPdfAddress(url);
  if (isPdf && !canShowPdf) return <WebContentOpenedElsewhere {...page} lesson={lesson} onOpen={() => openUrl(url)} />;
  if (Platform.OS !== 'android') return <OutsideContent {...page} uri={url} isPdf={false} />;

  // Android's web view shows no documents by itself.
  const uri = isPdf ? url : getDocsReaderUrl({ docUrl: url, accessToken: access_token });
  return <OutsideContent {...page} uri={uri} isPdf={isPdf} />;
}

/** Opens the address once, outside the app. Where a browser refuses that, the result opens it at a press. */
function useOutsideWindow(url: string, opens: boolean) {
  const [isRefused, setIsRefused] = useState(false);

  const open = () => {
    if (!openPopup) return void openUrl(url);
    setIsRefused(!openPopup(url));
  };
  const onMount = useEffectEvent(() => opens && open());
  useEffect(() => void onMount(), []);

  return isRefused ? open : undefined;
}
