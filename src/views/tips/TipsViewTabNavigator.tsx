import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { canUserPostAnyTipsGlobally } from '#/models/tips/postingRights';
import { createCustomTopTabNavigator, useDefaultTabLayout } from '#/navigation/factories/createCustomTopTabNavigator';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { MAIN_STACK_ROUTES, TIPS_VIEW_TABS_ROUTES } from '#/navigation/routes/routeNames';
import type { TipsViewTabsParams } from '#/navigation/routes/routeParams';
import { Inert } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import { TabScene } from '#/views/components/page/TabScene';
import { useDesign } from '#/views/components/theme/useDesign';
import { CreateTipActionButton } from '#/views/tips-editor/creation-menu/CreateTipActionButton';
import { AllTipsTab } from './browse/AllTipsTab';
import { TipsByCategoryTab } from './browse/TipsByCategoryTab';
import { TipsSearchResults } from './browse/TipsSearchResults';
import { TipsViewTabBar } from './browse/TipsViewTabBar';

const Tabs = createCustomTopTabNavigator<TipsViewTabsParams>();

const MIN_SEARCH_LENGTH = 2;

export function TipsViewTabNavigator() {
  return (
    <Tabs.Navigator
      initialRouteName={TIPS_VIEW_TABS_ROUTES.GroupByCategory}
      backBehavior="none"
      initialLayout={useDefaultTabLayout()}
      tabBar={() => null}
      screenOptions={{ lazy: true, swipeEnabled: false, sceneStyle: styles.scene }}
      screenLayout={({ children }) => <TabScene>{children}</TabScene>}
      WrapperComponent={TipsViewWrapper}
    >
      <Tabs.Screen name={TIPS_VIEW_TABS_ROUTES.GroupByCategory} component={TipsByCategoryTab} />
      <Tabs.Screen name={TIPS_VIEW_TABS_ROUTES.AllTips} component={AllTipsTab} />
    </Tabs.Navigator>
  );
}

function TipsViewWrapper({ state, navigation, children }: NavigatorWrapperProps) {
  const design = useDesign();
  const isFocused = useIsFocused();
  const canPost = useAppSelector(canUserPostAnyTipsGlobally);
  const [search, setSearch] = useState<string>();
  const showsResults = search !== undefined && search.length >= MIN_SEARCH_LENGTH;

  return (
    <View style={styles.page}>
      <TipsViewTabBar state={state} navigation={navigation} search={search} onSearchChange={setSearch} />
      <View style={styles.page}>
        <Inert when={showsResults}>{children}</Inert>
        {showsResults && (
          <View style={[StyleSheet.absoluteFill, styles.page]}>
            <TipsSearchResults search={search} />
          </View>
        )}
      </View>
      {isFocused && canPost && <CreateTipActionButton design={design} sourcePage={MAIN_STACK_ROUTES.ViewTipsPage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F2F2F2' },
  scene: { backgroundColor: 'transparent' },
});
