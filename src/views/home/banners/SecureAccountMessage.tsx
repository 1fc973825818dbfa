/*
 * Shows a message box while the account is not yet secured, with one button that checks again and
 * one that sends the e-mail. Both dispatch a request and share one `request` state for their busy
 * look. A check fetches the user again; if the selector then reports a secured account, the
 * component renders nothing, else the wording turns to "still not secured". A sent mail swaps the
 * box's content for an animation, whose end brings the message back.
 */
import UserLock from 'lucide-react-native/icons/user-lock';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { finalize } from 'rxjs';
import { useTranslation } from '#/i18n/useTranslation';
import { isUserAccountSecured } from '#/models/user/selectors';
import { fireAndForget } from '#/services/request/fireAndForget';
import { toastOnFailure } from '#/services/toasts/toastOnFailure';
import { fetchUser, sendSecureAccountEmail } from '#/services/user/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { LinkButton } from '#/views/components/buttons/LinkButton';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey200, labelText, wrongColor } from '#/views/components/theme/palette';
import { EmailAnimation } from './EmailAnimation';

const TEXTS = 'global-user:secureAccountMsg';

const AccountIcon = lineIcon(UserLock, { strokeWidth: 1.5 });

/** Asks the learner to validate their e-mail address, until they have. */
export function SecureAccountMessage() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isSecured = useAppSelector(isUserAccountSecured);
  // Chooses between the first wording and the alert with its sterner text. Set after a check,
  // cleared once a mail has gone out.
  const [hasChecked, setHasChecked] = useState(false);
  // One value for both buttons, so at most one of them looks busy; undefined means that neither
  // does.
  const [request, setRequest] = useState<'check' | 'mail'>();
  const [animationIsRunning, setAnimationIsRunning] = useState(false);
  // Must stay below the hooks: React needs the same hooks on each render, also on the one where
  // the account turns out to be secured.
  if (isSecured) return null;

  const check = () => {
    setRequest('check');
    const end = () => {
      setRequest(undefined);
      setHasChecked(true);
    };
    // `finalize` runs on completion as well as on an error, so the button stops loading either
    // way.
    fireAndForget(dispatch(fetchUser()).pipe(finalize(end)));
  };
  const sendMail = () => {
    setRequest('mail');
    dispatch(sendSecureAccountEmail())
      .pipe(
        toastOnFailure(),
        finalize(() => setRequest(undefined)),
      )
      .subscribe(() => {
        // Reached when the request emits a value, so a failure without one leaves the message as
        // it was. With `hasChecked` cleared, the first wording is back when the animation ends.
        setAnimationIsRunning(true);
        setHasChecked(false);
      });
  };

  return (
    <View style={styles.box}>
      {animationIsRunning ? (
        <EmailAnimation onEnd={() => setAnimationIsRunning(false)} />
      ) : (
        <>
          <AccountIcon fill={darkGrey200} style={styles.icon} />
          {hasChecked && (
            <Text role="alert" style={[styles.text, styles.important]}>
              {t(`${TEXTS}.stillNotSecuredImportantText`)}
            </Text>
          )}
          <Text style={styles.text}>
            {t(hasChecked ? `${TEXTS}.stillNotSecuredText` : `${TEXTS}.needSecureAccountText`)}
          </Text>
          <RoundedButton
            look="primary"
            text={t(`${TEXTS}.validateAccount`)}
            isLoading={request === 'check'}
            onPress={check}
            btnStyle={styles.button}
          />
          <LinkButton
            text={t(`${TEXTS}.sendMail`)}
            disabled={request === 'mail'}
            onPress={sendMail}
            textStyle={styles.text}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: 300,
    minHeight: 260,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 15,
  },
  icon: { width: 45, height: 45 },
  text: { fontSize: 14, textAlign: 'center', color: labelText },
  important: { fontWeight: 'bold', color: wrongColor },
  button: { alignSelf: 'stretch', height: 42, marginTop: 8 },
});
