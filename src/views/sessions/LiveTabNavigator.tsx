import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLiveCreationEnabled, isLiveModuleEnabled } from '#/models/app-context/memberOptions';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { goToLiveSessionCreation } from '#/navigation/actions/pages';
import { createCustomTopTabNavigator, useDefaultTabLayout } from '#/navigation/factories/createCustomTopTabNavigator';
import { LIVE_LIST_TABS_ROUTES } from '#/navigation/routes/routeNames';
import type { LiveListTabsParams } from '#/navigation/routes/routeParams';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundFloatingButton } from '#/views/components/buttons/RoundFloatingButton';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { Tabbar } from '#/views/components/paging/Tabbar';
import { darkGrey300, lightGrey100, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LiveSearchByCodeWrapper } from './live-tab/LiveSearchByCodeWrapper';
import { FinishedLiveSessionList, OngoingLiveSessionList, UpcomingLiveSessionList } from './live-tab/sessionLists';
import { AddIcon } from './sessionIcons';

const Tabs = createCustomTopTabNavigator<LiveListTabsParams>();

export function LiveTabNavigator() {
  const t = useTranslation();
  const initialLayout = useDefaultTabLayout();
  const { Ongoing, Upcoming, Finished } = LIVE_LIST_TABS_ROUTES;

  return (
    <Tabs.Navigator
      initialRouteName={Ongoing}
      backBehavior="none"
      initialLayout={initialLayout}
      tabBar={(bar) => <LiveTabbar {...bar} />}
      screenOptions={{ lazy: true, sceneStyle: styles.scene }}
      WrapperComponent={LiveTabFrame}
    >
      <Tabs.Screen
        name={Ongoing}
        component={OngoingLiveSessionList}
        options={{ title: t('global-user:live.ongoing.title') }}
      />
      <Tabs.Screen
        name={Upcoming}
        component={UpcomingLiveSessionList}
        options={{ title: t('global-user:live.upcoming.title') }}
      />
      <Tabs.Screen
        name={Finished}
        component={FinishedLiveSessionList}
        options={{ title: t('global-user:live.finished.title') }}
      />
    </Tabs.Navigator>
  );
}

function LiveTabbar({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const { mainColor } = useDesign();
  const tabs = state.routes.map(({ key, name }, index) => ({
    id: name,
    title: descriptors[key]?.options.title ?? name,
    isActive: index === state.index,
  }));
  return (
    <Tabbar
      tabs={tabs}
      activeColor={mainColor}
      inactiveColor={darkGrey300}
      onTabPress={(name) => navigation.navigate(name)}
    />
  );
}

function LiveTabFrame({ children }: { children: ReactNode }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const isWide = useAppSelector(isDesktop);
  const canCreate = useAppSelector((state) => isLiveModuleEnabled(state) && isLiveCreationEnabled(state));

  return (
    <View style={styles.page}>
      <HeaderBar title={t('global-user:menu-bar.header.live')} showMenuButton={useShowMenuButton()} />
      <DesktopLayout renderSidebar={<LiveSearchByCodeWrapper design={design} />}>
        {!isWide && <LiveSearchByCodeWrapper design={design} />}
        <View style={[styles.fill, isWide && styles.desktopTabs]}>
          <PausedWhileCovered>{children}</PausedWhileCovered>
        </View>
      </DesktopLayout>
      {canCreate && (
        <RoundFloatingButton
          accessibilityLabel={t('global-user:live.creation.header')}
          Icon={AddIcon}
          btnColor={design.mainColor}
          iconColor={design.mainColorText}
          onPress={() => dispatch(goToLiveSessionCreation())}
          style={styles.create}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  fill: { flex: 1 },
  desktopTabs: { overflow: 'hidden', marginTop: 30, borderTopLeftRadius: 5, borderTopRightRadius: 5 },
  scene: { backgroundColor: lightGrey100 },
  create: { position: 'absolute', right: 18, bottom: 18 },
});
