/*
 * Shows the logo, a heading, the identity the learner is connected with and a button that leads
 * back to the login. The profile and the log-out action both come from the parent, so nothing here
 * dispatches or reads the store.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getConnectedAsField } from '#/models/user/selectors';
import type { RootState } from '#/store/types';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { AppLogo } from '#/views/components/organisation/AppLogo';
import { Text } from '#/views/components/text/Text';
import { darkGrey300, darkGrey500, white } from '#/views/components/theme/palette';

type Props = { userProfile: RootState['userProfile']; logOut: () => void };

export function NoGroupAccessMessage({ userProfile, logOut }: Props) {
  const t = useTranslation();
  // The label is a template string because JSX drops white space at the end of a line, and the
  // space after the colon would be lost. The name is a Text nested in that one, so it flows on the
  // same line and wraps with it while keeping its own weight and colour.
  return (
    <View style={styles.message}>
      <View style={styles.logo}>
        <AppLogo />
      </View>
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {t('global-user:noGroupAccess.noGroupAccess')}
        </Text>
        <Text style={styles.identity}>
          {`${t('global-user:noGroupAccess.connectedAs')}: `}
          <Text style={styles.name}>{getConnectedAsField(userProfile)}</Text>
        </Text>
      </View>
      <RoundedButton
        text={t('global-user:noGroupAccess.backToLogin')}
        look="primary"
        size="medium"
        btnStyle={styles.button}
        onPress={logOut}
      />
    </View>
  );
}

/**
 * The message grows to fill the free height and centres its content there, which leaves a demo
 * panel below it at its natural height.
 */
const styles = StyleSheet.create({
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    padding: 24,
    backgroundColor: white,
  },
  logo: { width: 200, height: 50 },
  texts: { gap: 8 },
  title: { fontSize: 18, fontWeight: '600', textAlign: 'center', color: darkGrey500 },
  identity: { fontSize: 14, textAlign: 'center', color: darkGrey300 },
  name: { fontWeight: 'bold', color: darkGrey500 },
  button: { paddingHorizontal: 28 },
});
