/*
 * Asks the learner to finish merging their accounts, with one button to check whether the merge is
 * validated and another to send the e-mail again. Both go through run, which lets one request at a
 * time through and notes which one it is. That note also brings up the loader and picks its text,
 * and it is cleared when the request ends.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { finalize } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { getAccountMergeTokenId } from '#/models/user/accountMerge';
import { checkMergeStatusAndFetchData, sendMergeEmailAndUpdateData } from '#/services/auth/mergeActions';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { LoaderOverlay } from '#/views/components/loaders/LoaderOverlay';
import { WarningIcon } from '#/views/components/messages/messageIcons';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';

const TEXTS = 'global-user:mergeAccount';

/** Stays for as long as a merge waits for the link in its e-mail to be followed. */
export function AccountMergeBanner() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const mergeTokenId = useAppSelector(getAccountMergeTokenId);
  // Undefined while nothing runs. Otherwise it serves both as the lock in run and as the choice of
  // the loader's text.
  const [action, setAction] = useState<'check-validation' | 'send-email'>();

  // Starts the thunk and subscribes to its stream. A press during another request is dropped, not
  // queued.
  const run = (name: typeof action, thunk: Thunk<Observable<unknown>>) => {
    if (action) return;
    // Set before the subscription: a stream that ended at once would otherwise clear the action
    // first, and the loader would then stay.
    setAction(name);
    // finalize runs on completion and on failure alike, so the buttons come back after an error
    // too.
    dispatch(thunk)
      .pipe(
        toastOnFailure(),
        finalize(() => setAction(undefined)),
      )
      .subscribe();
  };

  // The loader comes last and fills the band in the band's own colour, so it covers the message
  // and both buttons while a request runs.
  return (
    <View style={styles.band}>
      <View style={styles.message}>
        <WarningIcon fill={white} style={styles.icon} />
        <Text style={[styles.text, styles.body]}>{t(`${TEXTS}.needMergeBanner.body`)}</Text>
      </View>
      <RoundedButton
        text={t(`${TEXTS}.validationBtn`)}
        bgColor="#18AB27"
        onPress={() => run('check-validation', checkMergeStatusAndFetchData({ mergeTokenId }))}
        textStyle={styles.text}
        btnStyle={styles.button}
      />
      <LinkButton
        text={t(`${TEXTS}.sendEmailBtn`)}
        textColor={white}
        textStyle={styles.text}
        onPress={() => run('send-email', sendMergeEmailAndUpdateData())}
      />
      {action && (
        <LoaderOverlay
          text={t(action === 'send-email' ? `${TEXTS}.loaderSendEmail` : `${TEXTS}.loaderCheckValidation`)}
          textColor={white}
          textStyle={styles.text}
          loaderColor={white}
          loaderSize={35}
          inAnimationParams={AFTER_A_MOMENT}
          containerStyle={[StyleSheet.absoluteFill, styles.overlay]}
        />
      )}
    </View>
  );
}

/**
 * Holds the loader back a little, so a quick answer doesn't make it flash. It stands outside the
 * component, so each render passes the same object.
 */
const AFTER_A_MOMENT = { delay: 225 };

const styles = StyleSheet.create({
  band: { zIndex: 1, alignItems: 'center', gap: 10, padding: 12, backgroundColor: bodyText },
  message: { maxWidth: 320, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 40, height: 20 },
  text: { fontSize: 12, lineHeight: 16, color: white },
  body: { flexShrink: 1 },
  button: { minWidth: 150, height: 26 },
  overlay: { backgroundColor: bodyText },
});
