import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions, isLowScreen } from '#/models/app-context/screenSelectors';
import { createCustomTopTabNavigator } from '#/navigation/factories/createCustomTopTabNavigator';
import type { RankingsTabsParams } from '#/navigation/routes/routeParams';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { IconHeaderPage } from '#/views/components/page/IconHeaderPage';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { Text } from '#/views/components/text/Text';
import { focusRingApart } from '#/views/components/theme/accessibility';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { RankingByGroupRoot } from './RankingByGroupRoot';
import { RankingByLessonRoot } from './RankingByLessonRoot';

const Tabs = createCustomTopTabNavigator<RankingsTabsParams>();

const RankingsIcon = lineIcon(Trophy, { strokeWidth: 1.25 });

export function RankingTabNavigator() {
  const t = useTranslation();
  const { width } = useAppSelector(getWindowDimensions);
  const isLow = useAppSelector(isLowScreen);

  // The rows scroll by themselves. Only a low window has to move the panel away to make room for them.
  return (
    <IconHeaderPage
      title={t('global-user:header.rankings')}
      Icon={RankingsIcon}
      showMenuButton={useShowMenuButton()}
      disableScroll={!isLow}
    >
      <View style={[styles.area, width >= 1024 && styles.column, isLow && styles.lowArea]}>
        <View style={StyleSheet.absoluteFill}>
          <Tabs.Navigator
            initialRouteName="RankingByGroup"
            backBehavior="none"
            screenOptions={{ lazy: true }}
            tabBar={(props) => <RankingTabBar {...props} />}
          >
            <Tabs.Screen name="RankingByGroup" component={RankingByGroupRoot} />
            <Tabs.Screen name="RankingByCapsule" component={RankingByLessonRoot} />
          </Tabs.Navigator>
        </View>
      </View>
    </IconHeaderPage>
  );
}

function RankingTabBar({ state, navigation }: MaterialTopTabBarProps) {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();

  return (
    <View role="tablist" style={styles.bar}>
      {state.routes.map(({ key, name }, index) => {
        const isShown = index === state.index;
        const press = () => {
          const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
          if (!isShown && !event.defaultPrevented) navigation.navigate(name);
        };
        return (
          <Touchable
            key={key}
            accessibilityRole="tab"
            accessibilityState={{ selected: isShown }}
            onPress={press}
            style={[
              styles.tab,
              index === 0 && styles.first,
              index === state.routes.length - 1 && styles.last,
              { borderColor: mainColor, backgroundColor: isShown ? mainColor : white },
            ]}
          >
            <Text numberOfLines={1} style={[styles.label, { color: isShown ? mainColorText : mainColor }]}>
              {t(`global-user:ranking.${name as keyof RankingsTabsParams}`)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, width: '100%' },
  column: { width: '40%', minWidth: 600 },
  lowArea: { minHeight: 330 },
  bar: { width: 280, flexDirection: 'row', alignSelf: 'center', marginVertical: 16 },
  tab: { flex: 1, height: 40, justifyContent: 'center', paddingHorizontal: 8, borderWidth: 1, ...focusRingApart },
  first: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  last: { borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  label: { fontSize: 15, textAlign: 'center' },
});
