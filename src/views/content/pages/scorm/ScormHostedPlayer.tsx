import { useEffect, useState } from 'react';
import { getNotionScormIndexName } from '#/models/chapters/notions';
import { getContentSettings } from '#/models/launch/selectors';
import { useAppSelector } from '#/store/hooks';
import { PageFailure } from '../../frame/pageStates';
import { type ScormPlayerProps, ScormWebView } from './ScormWebView';

/** In a browser, a package is played from where the platform has unpacked it. */
export function ScormHostedPlayer({ chapterIdx = 0, ...props }: ScormPlayerProps & { chapterIdx?: number }) {
  const { lesson, notion } = props;
  const { scormBaseUrl = '' } = useAppSelector(getContentSettings);
  const baseUrl = `${scormBaseUrl}/${notion.scormContent?.launchUrl || `${lesson._ownerId}/${lesson._id}/${chapterIdx}`}`;
  const entryUrl = `${baseUrl}/${getNotionScormIndexName(notion) ?? 'index.html'}`;
  const [isMissing, setIsMissing] = useState(false);

  // A frame never tells that it has failed. A host of another origin may refuse to tell us, too.
  useEffect(() => {
    if (isMissing) return;
    fetch(entryUrl, { method: 'HEAD' }).then(
      ({ status }) => setIsMissing(status === 404),
      () => setIsMissing(!navigator.onLine),
    );
  }, [entryUrl, isMissing]);

  if (isMissing) return <PageFailure onRetry={() => setIsMissing(false)} />;
  return <ScormWebView {...props} key={baseUrl} baseUrl={baseUrl} />;
}
