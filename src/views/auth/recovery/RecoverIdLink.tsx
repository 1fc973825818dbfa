import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { readRecoveryMessage } from '#/models/auth/identifierRecovery';
import { captureException } from '#/platform/reporting/crashReports';
import { WebView } from '#/platform/web-view/WebView';
import { useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { FullScreenLoader } from '#/views/components/loaders/FullScreenLoader';
import { ModalWindow } from '#/views/components/modals/ModalWindow';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { white } from '#/views/components/theme/palette';

type Props = { recoverLinkUrl: string; onSetLogin: (login: string) => void };

/** Opens the page that finds a forgotten identifier, and takes the identifier from it. */
export function RecoverIdLink({ recoverLinkUrl, onSetLogin }: Props) {
  const t = useTranslation();
  const size = useAppSelector(isLargeScreen) ? '75%' : '90%';
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const label = t('global-user:login.recoverMyId');

  const receive = (text: string) => {
    try {
      const login = readRecoveryMessage(text);
      if (!login) return;
      close();
      onSetLogin(login);
    } catch (error) {
      captureException(error);
    }
  };

  return (
    <>
      <LinkButton text={label} textColor={white} textStyle={styles.link} onPress={() => setIsOpen(true)} />
      {isOpen && (
        <ModalWindow label={label} onBack={close}>
          <SimpleModal
            full
            showCloseBtn
            label={label}
            onClose={close}
            containerStyle={[styles.card, { width: size, height: size }]}
          >
            <WebView
              incognito
              hearsOnlySourceOrigin
              title={label}
              source={{ uri: recoverLinkUrl }}
              renderLoading={() => <FullScreenLoader label={t('global-user:loadingAuthPage')} />}
              onMessage={receive}
            />
          </SimpleModal>
        </ModalWindow>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  link: { fontSize: 14 },
  card: { maxWidth: '100%', maxHeight: '100%', padding: 0, paddingTop: 64, overflow: 'hidden' },
});
