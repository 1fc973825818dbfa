import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { translate } from '#/i18n/translate';
import { CONTENT_TYPE, type ContentTab } from '#/models/discussions/text/linkedContent';
import type { Lesson } from '#/models/lessons/lesson';
import { canUserPostAnyTipsGlobally } from '#/models/tips/postingRights';
import type { Tip } from '#/models/tips/tip';
import { UNSCROLLABLE } from '#/platform/browser/pagerStyle';
import { Inert } from '#/platform/input/Inert';
import { useAppSelector } from '#/store/hooks';
import { Tab } from '#/views/components/paging/Tab';
import { Text } from '#/views/components/text/Text';
import { darkGrey100, darkGrey300 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { LINK_ICONS } from '../composer/linkIcons';
import { DiscussionLinkLessonList, DiscussionLinkTipsList } from './linkLists';

type Props = {
  searchText: string;
  selectedTab: ContentTab;
  onContentModalTabChange: (tab: ContentTab) => void;
  onSelectCapsule: (lesson: Lesson) => void;
  onSelectTips: (tip: Tip) => void;
};

type Route = { key: ContentTab; title: string };

export function ContentLinkModalTabs({ searchText, selectedTab, onContentModalTabChange, ...props }: Props) {
  const routes = getTabBarRoutes(useAppSelector(canUserPostAnyTipsGlobally));
  const index = Math.max(
    routes.findIndex(({ key }) => key === selectedTab),
    0,
  );

  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={(chosen) => onContentModalTabChange(chosen === 0 ? CONTENT_TYPE.LESSON : CONTENT_TYPE.TIPS)}
      keyboardDismissMode="none"
      style={UNSCROLLABLE}
      renderTabBar={() => (
        <View role="tablist" style={styles.bar}>
          {routes.map((route) => (
            <ContentTypeTab
              key={route.key}
              route={route}
              isActive={route === routes[index]}
              onPress={() => onContentModalTabChange(route.key)}
            />
          ))}
        </View>
      )}
      renderScene={({ route }) => (
        <Inert when={route !== routes[index]}>
          {route.key === CONTENT_TYPE.LESSON ? (
            <DiscussionLinkLessonList searchText={searchText} onSelectContentItem={props.onSelectCapsule} />
          ) : (
            <DiscussionLinkTipsList searchText={searchText} onSelectContentItem={props.onSelectTips} />
          )}
        </Inert>
      )}
    />
  );
}

function getTabBarRoutes(canLinkTips: boolean): Route[] {
  const lessons = { key: CONTENT_TYPE.LESSON, title: translate('global-user:chat.linkContent.capsule.tabTitle') };
  const tips = { key: CONTENT_TYPE.TIPS, title: translate('global-user:chat.linkContent.tips.tabTitle') };
  return canLinkTips ? [lessons, tips] : [lessons];
}

function ContentTypeTab({ route, isActive, onPress }: { route: Route; isActive: boolean; onPress: () => void }) {
  const { mainColor } = useDesign();
  const color = isActive ? mainColor : darkGrey300;
  const Icon = LINK_ICONS[route.key];
  return (
    <Tab isActive={isActive} onPress={onPress} style={styles.tab}>
      <Icon fill={color} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {route.title}
      </Text>
    </Tab>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: darkGrey100 },
  tab: { flex: 1, height: 44, flexDirection: 'row', gap: 8, outlineOffset: -3 },
  icon: { width: 21, height: 21 },
  label: { flexShrink: 1, fontSize: 14, fontWeight: '500' },
});
