import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { localServer } from '#/platform/documents/localServer';
import { captureException } from '#/platform/reporting/crashReports';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { black, white } from '#/views/components/theme/palette';
import { PageFailure } from '../../frame/pageStates';
import { PdfDocument } from '../../web/PdfDocument';
import { type ScormPlayerProps, ScormWebView } from './ScormWebView';

const FIRST_PORT = 50_000;
const LAST_PORT = 60_000;
const MAX_STARTS = 3;

/** Plays an unpacked package from a server on the device, which starts anew, on another port, after a failure. */
export function ScormLocalPlayer({ folder, ...props }: ScormPlayerProps & { folder: string }) {
  const t = useTranslation();
  const [failures, setFailures] = useState(0);
  const [port, setPort] = useState<number>();
  const [pdfUrl, setPdfUrl] = useState<string>();

  useEffect(() => {
    if (failures >= MAX_STARTS) return;
    const candidate = FIRST_PORT + Math.floor(Math.random() * (LAST_PORT - FIRST_PORT + 1));
    localServer.start(folder, candidate).then(
      () => setPort(candidate),
      (error) => {
        captureException(error);
        setFailures(failures + 1);
      },
    );
    return () => {
      setPort(undefined);
      localServer.stop();
    };
  }, [folder, failures]);

  if (failures >= MAX_STARTS) return <PageFailure onRetry={() => setFailures(0)} />;
  if (!port) return null;
  return (
    <View style={styles.player}>
      <ScormWebView
        {...props}
        key={port}
        baseUrl={`http://localhost:${port}`}
        onError={() => setFailures(failures + 1)}
        onShouldStartLoadWithRequest={({ url }) => {
          if (url.includes('.pdf')) setPdfUrl(url);
          return !url.includes('.pdf');
        }}
      />
      {!!pdfUrl && (
        <ModalLayer style={styles.document} onBack={() => setPdfUrl(undefined)}>
          <PdfDocument url={pdfUrl} />
          <IconButton
            accessibilityLabel={t('global-user:close')}
            Icon={CloseIcon}
            fill={white}
            iconStyle={styles.cross}
            style={styles.close}
            onPress={() => setPdfUrl(undefined)}
          />
        </ModalLayer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1 },
  document: { backgroundColor: white },
  close: { position: 'absolute', right: 10, bottom: 10, padding: 12, borderRadius: 10, backgroundColor: black },
  cross: { width: 19, height: 19 },
});
