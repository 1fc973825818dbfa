/*
 * Builds the list of logins that a company offers and shows one button for each, with an optional
 * picture below. Choosing passes the login type to onChoose, while the props for anonymous and
 * Google login go through untouched to the buttons that need them.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { LOGIN_TYPES } from '#/models/auth/loginTypes';
import type { AlternateLogin } from '#/models/launch/loginOverrides';
import type { LegacyLoginConfig } from '../flow/legacyLoginConfig';
import { EMAIL_LOGIN } from '../flow/useLoginSteps';
import { AlternateLoginButton, type SelfSigningProps } from './AlternateLoginButton';

type Props = SelfSigningProps & { config: LegacyLoginConfig; onChoose: (loginType: string) => void };

/** The first step of an organisation with a login of its own. */
export function CompanyLoginChoice({ config, onChoose, ...selfSigning }: Props) {
  const t = useTranslation();
  // The order here is the order on screen: the company's own login, the configured alternates,
  // then the outsiders' e-mail login. With two alternates and outsiders allowed, that makes four
  // buttons; with neither, just the first.
  const logins: readonly AlternateLogin[] = [
    { loginKey: 'insider', loginType: config.type ?? LOGIN_TYPES.DEFAULT, loginBtnStyles: config.insiderStyle },
    ...(config.alternateLogins ?? []),
    ...(config.allowOutsiderLogin
      ? [{ loginKey: 'outsider', loginType: EMAIL_LOGIN, loginBtnStyles: config.outsiderStyle }]
      : []),
  ];
  // The key joins loginKey and loginType, so alternates may share one of them but not both. A
  // loginKey without a translation is shown as the label itself.
  return (
    <View style={styles.root}>
      {logins.map(({ loginKey, loginType, loginBtnStyles }) => (
        <AlternateLoginButton
          key={`${loginKey} ${loginType}`}
          loginLabel={t(`global-user:login.${loginKey}ButtonText`, { defaultValue: loginKey })}
          loginType={loginType}
          loginStyles={loginBtnStyles}
          {...selfSigning}
          onPress={onChoose}
        />
      ))}
      {!!config.bgImage && (
        <Image source={config.bgImage} alt="" contentFit="contain" style={[styles.picture, config.bgImageStyle]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  picture: { width: '100%', height: 260, marginTop: 30 },
});
