/*
 * Offers the update when a newer version of the app is out, with a button to its store page. The
 * outer component settles the platform, and the inner one reads the version and the address for it
 * from the store.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { StorePlatform } from '#/models/launch/appInfo';
import { getStoreUrl, isNewVersionAvailable } from '#/models/launch/appInfo';
import { openUrl } from '#/services/links/openUrl';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { useDesign } from '#/views/components/theme/useDesign';

/**
 * Renders nothing on the web or another platform without a store page. The check also narrows OS
 * to a StorePlatform, and keeping it out here lets StoreBanner call its hooks unconditionally.
 */
export function NewAppVersionBanner() {
  const { OS } = Platform;
  return OS === 'android' || OS === 'ios' ? <StoreBanner platform={OS} /> : null;
}

function StoreBanner({ platform }: { platform: StorePlatform }) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const isOutdated = useAppSelector((state) => isNewVersionAvailable(state, platform));
  const storeUrl = useAppSelector((state) => getStoreUrl(state, platform));
  // Comes after the hooks, which must run in the same order at each render. The banner appears by
  // itself when a later config makes the version outdated.
  if (!isOutdated) return null;
  return (
    <View style={[styles.band, { backgroundColor: mainColor }]}>
      <Text style={[styles.text, { color: mainColorText }]}>{t('global-user:newAppVersionAvailable')}</Text>
      <RoundedButton
        look="inverse"
        size="medium"
        text={t('global-user:newAppVersionAvailableUpdateButton')}
        onPress={() => openUrl(storeUrl)}
        textStyle={styles.label}
        btnStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', gap: 5, paddingHorizontal: 5, paddingVertical: 10, ...elevationStyles.lvl3 },
  text: { fontSize: 15, textAlign: 'center' },
  label: { fontSize: 13 },
  button: { minWidth: 180, maxWidth: 200 },
});
