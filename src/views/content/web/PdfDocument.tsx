/*
 * Gets a PDF as a local file through getCachedDocument and shows it from that path, with a loader
 * before and a failure page if either step goes wrong. PdfDocument counts the attempts, and
 * Attempt holds the state of one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PdfView } from '#/platform/documents/PdfView';
import { isWebAddress } from '#/platform/web-view/pageText';
import { removeFile } from '#/services/offline/fileOperations';
import { getCachedDocument } from '#/services/offline/getCachedDocument';
import { fireAndForget } from '#/services/request/fireAndForget';
import { PageFailure, PageLoader } from '../frame/pageStates';

/** A PDF on a device. Once it has been opened, it opens without a network too. */
export function PdfDocument({ url = '' }: { url?: string }) {
  const [attempt, setAttempt] = useState(0);
  if (!isWebAddress(url)) return <PageFailure />;
  // A new key mounts a fresh Attempt: path and failure are forgotten and the fetch runs again, on
  // a retry as on a new url.
  return <Attempt key={`${attempt} ${url}`} url={url} onRetry={() => setAttempt(attempt + 1)} />;
}

function Attempt({ url, onRetry }: { url: string; onRetry: () => void }) {
  const [path, setPath] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => void getCachedDocument(url).then(setPath, () => setHasFailed(true)), [url]);

  if (hasFailed || !PdfView) return <PageFailure onRetry={onRetry} />;
  return (
    <View style={styles.document}>
      {path ? (
        <PdfView
          path={path}
          style={styles.document}
          onError={() => {
            // Drops the file that could not be shown, so that a retry does not start from it.
            fireAndForget(removeFile(path));
            setHasFailed(true);
          }}
        />
      ) : (
        <PageLoader />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ document: { flex: 1, width: '100%' } });
