import { StyleSheet } from 'react-native';
import type { LoginConfig } from '#/models/launch/appCreationParams';
import { getWebAppBackground, getWebAppLogo } from '#/models/launch/selectors';
import { goToLogin } from '#/navigation/actions/auth';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { toImageSource } from '../toImageSource';
import { Cgu } from './Cgu';

/** The terms, for reading before the sign-in. Closing them always leads to the login. */
export function CguReadOnlyPage({ customLoginConfig }: { customLoginConfig?: LoginConfig }) {
  const dispatch = useAppDispatch();
  const background = useAppSelector(getWebAppBackground);
  const logo = useAppSelector(getWebAppLogo);
  return (
    <Cgu
      readonly
      cguAreAccepted
      appLogo={toImageSource(logo)}
      backgroundImage={toImageSource(background)}
      mainColor={customLoginConfig?.loginColor}
      customInnerContainerStyle={styles.card}
      customCguContentTxtWrapperStyle={styles.text}
      onCguRefused={() => dispatch(goToLogin())}
    />
  );
}

const styles = StyleSheet.create({
  card: { maxWidth: '55%', maxHeight: '100%' },
  text: { height: 550 },
});
