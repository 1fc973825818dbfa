import { StyleSheet, View } from 'react-native';
import { isCatalogModuleEnabled } from '#/models/app-context/memberOptions';
import { hasAnyFeedEnabled } from '#/models/feed/access';
import { hasSawAllLastActions } from '#/models/feed/seen';
import { canShowHomeHeaderTabs } from '#/models/home/homeSelectors';
import type { HomeTab } from '#/navigation/routes/routeNames';
import { useAppSelector } from '#/store/hooks';
import { useDesign } from '#/views/components/theme/useDesign';
import { getUsableHomeTabsList, HOME_TABS_ICONS } from '../homeTabs';
import { HomeTabItem } from './HomeTabItem';

type Props = { activeIndex: number; isLarge?: boolean; onPress: (tab: HomeTab) => void };

/** The row of tabs of both headers. With nothing but the first tab, there is none. */
export function HomeTabItems({ activeIndex, isLarge, onPress }: Props) {
  const { mainColor } = useDesign();
  const hasTabs = useAppSelector(canShowHomeHeaderTabs);
  const hasFeed = useAppSelector(hasAnyFeedEnabled);
  const hasCatalogue = useAppSelector(isCatalogModuleEnabled);
  const hasSeenFeed = useAppSelector(hasSawAllLastActions);
  if (!hasTabs) return null;

  const tabs = getUsableHomeTabsList();
  const isShown: Record<HomeTab, boolean> = { Content: true, Flux: hasFeed, Explore: hasCatalogue };
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(
        (tab, index) =>
          isShown[tab] && (
            <HomeTabItem
              key={tab}
              routeName={tab}
              Icon={HOME_TABS_ICONS[tab]}
              mainColor={mainColor}
              isLarge={isLarge}
              isActive={index === activeIndex}
              showSeparator={index < tabs.length - 1}
              showUnseenDot={tab === 'Flux' && !hasSeenFeed}
              onPress={onPress}
            />
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
