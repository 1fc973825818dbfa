/*
 * Draws the explanation that comes before the system's own permission question, driven by a
 * request kept in the store. While there is a request, an inner component holds the progress: it
 * asks, shows a spinner meanwhile, and keeps the latest result to choose which buttons to draw. A
 * grant or a cancel removes the request from the store, which unmounts the inner component, and
 * then calls back the one who asked. Any other result keeps the card open.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { catchError, of } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { permissionService } from '#/platform/system/permissions';
import { hidePermissionModal } from '#/services/app-context/actions';
import { askPermissions, RESULTS } from '#/services/permissions/permissions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { PermissionModalProps } from '#/store/slices/account/appContextNatif';
import { RoundedButton } from '../buttons/RoundedButton';
import { useAndroidBackHandler } from '../hooks/useAndroidBackHandler';
import { GridSpinner } from '../loaders/spinners';
import { Backdrop } from '../modals/Backdrop';
import { ModalLayer } from '../modals/ModalLayer';
import { Text } from '../text/Text';
import { approvalColor, darkGrey400, darkGrey500, secondaryText, white } from '../theme/palette';
import { useDesign } from '../theme/useDesign';

const TEXTS = 'global-user:permissions';

/**
 * Translation keys by permission. The card looks up each requested permission here, so a new kind
 * of permission needs an entry as well.
 */
const LABELS = {
  camera: `${TEXTS}.types.camera`,
  microphone: `${TEXTS}.types.recordAudio`,
  mediaLibrary: `${TEXTS}.types.mediaLibrary`,
  appTrackingTransparency: `${TEXTS}.types.appTrackingTransparency`,
} as const;

/** Explains which permissions a feature needs, before the system asks for them. Opened by `showPermissionModal`. */
export function PermissionModal() {
  const request = useAppSelector((state) => state.appContextNatif.permissionModalProps);
  // The state lives in the inner component, so that it starts afresh once a request has been
  // cleared: the next one begins with its own status and without the spinner.
  return request ? <PermissionRequest request={request} /> : null;
}

function PermissionRequest({ request }: { request: PermissionModalProps }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const [isAsking, setIsAsking] = useState(false);
  // Only the starting value comes from the request. Afterwards the result of each question
  // replaces it.
  const [status, setStatus] = useState(request.permissionsStatus);
  // Once blocked, asking again is no longer offered. The card then explains this and leads to the
  // settings, if the platform can open them.
  const isBlocked = status === RESULTS.BLOCKED;

  // Both ways out pass through here. The callbacks still reach their `request` after the store has
  // dropped it, because they hold the one from this render.
  const hideThen = (callback: () => void) => {
    dispatch(hidePermissionModal());
    // The callback waits for a later turn of the event loop, so it finds the request already
    // cleared from the store and can, for instance, open another modal without this dispatch
    // undoing it.
    setTimeout(callback);
  };
  const cancel = () => hideThen(() => request.onCancel?.(request));
  // A failure counts as `UNAVAILABLE`, so the spinner goes away in that case too. With `DENIED`
  // the same button comes back for another try; with `BLOCKED` the settings take its place.
  const validate = () => {
    setIsAsking(true);
    askPermissions(request.permissions)
      .pipe(catchError(() => of(RESULTS.UNAVAILABLE)))
      .subscribe((result) => {
        // A grant is the only result that closes the card. It goes through `hideThen`, so
        // `onValidate` runs after the two updates below.
        if (result === RESULTS.GRANTED) hideThen(() => request.onValidate?.());
        setIsAsking(false);
        setStatus(result);
      });
  };

  // Going back counts as a cancel, so the one who asked gets `onCancel` just as with the "later"
  // button.
  useAndroidBackHandler(() => {
    cancel();
    return false;
  });

  return (
    <ModalLayer label={t(`${TEXTS}.explanation`)} style={styles.layer}>
      <Backdrop />
      <View style={styles.card}>
        {isAsking ? (
          <View style={styles.waiting}>
            <GridSpinner size={60} color={mainColor} />
          </View>
        ) : (
          <>
            <Text style={styles.text}>{t(`${TEXTS}.explanation`)}</Text>
            <View style={styles.list}>
              {request.permissions.map((permission) => (
                <Text key={permission} style={styles.permission}>
                  - {t(LABELS[permission])}
                </Text>
              ))}
            </View>
            {isBlocked && <Text style={styles.text}>{t(`${TEXTS}.explanationDenied`)}</Text>}
            {isBlocked && permissionService.openSettings && (
              <Choice text={t(`${TEXTS}.openSettings`)} color="#DADADA" onPress={openSettings} />
            )}
            {!isBlocked && <Choice text={t(`${TEXTS}.validate`)} color={approvalColor} onPress={validate} />}
            {/* On ios, an explanation must lead to the system's own question. */}
            {(isBlocked || Platform.OS !== 'ios') && (
              <Choice text={t(`${TEXTS}.later`)} color={secondaryText} onPress={cancel} />
            )}
          </>
        )}
      </View>
    </ModalLayer>
  );
}

function Choice({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <RoundedButton
      text={text}
      bgColor={color}
      textColor={white}
      size="large"
      btnStyle={styles.button}
      onPress={onPress}
    />
  );
}

/**
 * If the platform has no `openSettings`, the optional call skips the `catch` as well. A failure is
 * only logged, and the card stays as it is.
 */
function openSettings() {
  permissionService.openSettings?.().catch((error) => console.warn('The settings cannot be opened', error));
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: {
    minWidth: 300,
    maxWidth: 358,
    maxHeight: 500,
    alignItems: 'center',
    gap: 12,
    padding: 24,
    borderRadius: 16,
    backgroundColor: white,
  },
  waiting: { width: 250, height: 200, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: darkGrey400 },
  list: { gap: 4, marginBottom: 8 },
  permission: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: darkGrey500 },
  button: { width: 250 },
});
