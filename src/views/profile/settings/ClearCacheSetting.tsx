import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import { getAllUnzipDirs } from '#/models/offline/selectors';
import { deleteAllSCORMFiles } from '#/services/offline/actions';
import { defaultErrorToast, defaultSuccessToast } from '#/services/toasts/toast';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { Text } from '#/views/components/text/Text';
import { darkGrey500, newNeutral30 } from '#/views/components/theme/palette';
import { SettingsBlock, SettingsText } from './settingsRows';

const TEXTS = 'global-user:parameters.cache';

/** Deletes the unpacked SCORM packages. Other media stay. */
export function ClearCacheSetting() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isClear = useAppSelector((state) => isEmpty(getAllUnzipDirs(state)));
  const [isAsking, setIsAsking] = useState(false);

  const clear = () => {
    setIsAsking(false);
    dispatch(deleteAllSCORMFiles()).subscribe({
      complete: () => defaultSuccessToast({ text: t(`${TEXTS}.toast.success`) }),
      error: () => defaultErrorToast({ text: t(`${TEXTS}.toast.error`) }),
    });
  };

  return (
    <SettingsBlock title={t(`${TEXTS}.title`)}>
      <SettingsText>{t(`${TEXTS}.description`)}</SettingsText>
      <RoundedButton
        look="secondary"
        size="medium"
        text={t(`${TEXTS}.clearButton`)}
        disabled={isClear}
        textColor={isClear ? newNeutral30 : undefined}
        onPress={() => setIsAsking(true)}
        btnStyle={styles.button}
      />
      {isAsking && (
        <LoggedPortal name="clear-cache" onFailure={() => setIsAsking(false)}>
          <ClearCacheModal onConfirmPress={clear} onCancelPress={() => setIsAsking(false)} />
        </LoggedPortal>
      )}
    </SettingsBlock>
  );
}

function ClearCacheModal({ onConfirmPress, onCancelPress }: { onConfirmPress: () => void; onCancelPress: () => void }) {
  const t = useTranslation();
  const title = t(`${TEXTS}.modal.title`);
  return (
    <SimpleModal label={title} onClose={onCancelPress} containerStyle={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{t(`${TEXTS}.modal.description`)}</Text>
      <RoundedButton look="primary" size="large" text={t(`${TEXTS}.modal.deleteButton`)} onPress={onConfirmPress} />
      <RoundedButton look="secondary" size="large" text={t(`${TEXTS}.modal.cancelButton`)} onPress={onCancelPress} />
    </SimpleModal>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', paddingHorizontal: 20 },
  card: { maxHeight: 500, gap: 12 },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  description: { marginBottom: 8, fontSize: 15, lineHeight: 21, textAlign: 'center', color: darkGrey500 },
});
