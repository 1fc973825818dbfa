import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { createCustomTopTabNavigator, useDefaultTabLayout } from '#/navigation/factories/createCustomTopTabNavigator';
import type { BattleListTabsParams } from '#/navigation/routes/routeParams';
import { refreshBattles } from '#/services/battles/actions';
import { useAppSelector } from '#/store/hooks';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { desktopCardStyle } from '#/views/components/page/desktopCard';
import { HeaderBar } from '#/views/components/page/header/HeaderBar';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { Tabbar } from '#/views/components/paging/Tabbar';
import { useDesign } from '#/views/components/theme/useDesign';
import { SwordsIcon, VictoryIcon, WaitingIcon } from './battleIcons';
import { BattleListAchieved, BattleListInProgress, BattleListWaiting } from './lists/battleLists';

const Tabs = createCustomTopTabNavigator<BattleListTabsParams>();

const TABS = [
  { id: 'BattleListInProgress', title: 'inProgress', Icon: SwordsIcon, List: BattleListInProgress },
  { id: 'BattleListAchieved', title: 'completed', Icon: VictoryIcon, List: BattleListAchieved },
  { id: 'BattleListWaiting', title: 'waiting', Icon: WaitingIcon, List: BattleListWaiting },
] as const;

export function BattleTabNavigator() {
  const t = useTranslation();
  const isCard = useAppSelector(isDesktop);
  const initialLayout = useDefaultTabLayout();
  const showMenuButton = useShowMenuButton();
  useRefreshOnMount(refreshBattles);

  return (
    <View style={styles.page}>
      <HeaderBar title={t('global-user:header.battles')} showMenuButton={showMenuButton} />
      <DesktopLayout>
        <Tabs.Navigator
          initialRouteName="BattleListInProgress"
          backBehavior="none"
          initialLayout={initialLayout}
          screenOptions={{ lazy: true }}
          tabBar={(props) => <BattleTabBar {...props} />}
          style={isCard && desktopCardStyle}
        >
          {TABS.map(({ id, List }) => (
            <Tabs.Screen key={id} name={id} component={List} />
          ))}
        </Tabs.Navigator>
      </DesktopLayout>
    </View>
  );
}

function BattleTabBar({ state, navigation }: MaterialTopTabBarProps) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const tabs = TABS.map(({ id, title, Icon }, index) => ({
    id,
    Icon,
    title: t(`global-user:battleMenu.${title}`),
    isActive: index === state.index,
  }));
  return <Tabbar tabs={tabs} activeColor={mainColor} onTabPress={(id) => navigation.navigate(id)} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
