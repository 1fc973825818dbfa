import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { canUseSharedDevice, isSharedDevice } from '#/models/app-context/sharedDevice';
import { getInterfaceLocale, getPreferedLocale } from '#/models/language/selectors';
import { toggleCgusDisplay } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { desktopCardStyle } from '#/views/components/page/desktopCard';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { DisconnectButton } from '#/views/components/user/DisconnectButton';
import { LoggedAsInfo, ThemeChooser } from './accountRows';
import { ClearCacheSetting } from './ClearCacheSetting';
import { DeleteAccountButton } from './DeleteAccountButton';
import { LanguageSetting } from './LanguageSetting';
import { OfflineCacheSizeSlider } from './OfflineCacheSizeSlider';
import { SynchronisationInfo } from './SynchronisationInfo';
import { SettingsLinkRow } from './settingsRows';
import { HighContrastSetting, NotificationSettings, SharedDeviceSwitch } from './switches';

export function Settings() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const isCard = useAppSelector(isDesktop);
  const isShared = useAppSelector(isSharedDevice);
  const canBeShared = useAppSelector(canUseSharedDevice);
  const locale = useAppSelector(getPreferedLocale);
  const interfaceLocale = useAppSelector(getInterfaceLocale);
  const keepsFiles = Platform.OS !== 'web';

  return (
    <View style={styles.page}>
      <HeaderBar
        title={t('global-user:header.settings')}
        showMenuButton={useShowMenuButton()}
        style={styles.header}
        titleStyle={styles.title}
      />
      <DesktopLayout>
        <ScrollView contentContainerStyle={styles.scrolled}>
          <View style={[styles.content, isCard && desktopCardStyle]}>
            <View>
              <LoggedAsInfo />
              <HighContrastSetting />
              <LanguageSetting />
              <NotificationSettings />
              <ThemeChooser />
              {keepsFiles && <OfflineCacheSizeSlider />}
              {keepsFiles && !isShared && <ClearCacheSetting />}
              {canBeShared && <SharedDeviceSwitch />}
              <SettingsLinkRow
                text={`${t('global-user:parameters.terms')} ${locale ?? ''}`}
                mainColor={design.mainColor}
                onPress={() => dispatch(toggleCgusDisplay())}
              />
            </View>
            <View style={styles.bottom}>
              <DisconnectButton />
              {design.isSelfAccountDisablingEnabled && <DeleteAccountButton />}
              {/* Its times are written anew in another language. */}
              <SynchronisationInfo key={interfaceLocale} />
            </View>
          </View>
        </ScrollView>
      </DesktopLayout>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  header: { backgroundColor: white },
  title: { color: darkGrey500 },
  scrolled: { flexGrow: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  bottom: { alignItems: 'center', gap: 16, padding: 24 },
});
