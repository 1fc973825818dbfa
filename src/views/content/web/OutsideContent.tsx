import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import { useAppSelector } from '#/store/hooks';
import { NotionNameTitle } from '../frame/NotionNameTitle';
import type { PageProps } from '../pageProps';
import { FullScreenContentWrapper } from './FullScreenContentWrapper';
import { PdfDocument } from './PdfDocument';
import { WebContentCommonWebView } from './WebContentCommonWebView';

type Props = PageProps & { uri: string | undefined; isPdf: boolean; disableAnimation?: boolean };

/** A web page or a PDF below its name, with the button that gives it the whole screen. */
export function OutsideContent({ notion, design, uri, isPdf, disableAnimation }: Props) {
  const isFullScreen = useAppSelector(getFullScreenOpen);
  return (
    <FullScreenContentWrapper canGoOutOfFullScreen disableAnimation={disableAnimation}>
      {!isFullScreen && <NotionNameTitle notion={notion} design={design} />}
      {isPdf ? (
        // The viewer keeps the size that it was made with.
        <PdfDocument key={String(isFullScreen)} url={uri} />
      ) : (
        <WebContentCommonWebView uri={uri} title={notion.name} color={design.mainColor} />
      )}
    </FullScreenContentWrapper>
  );
}
