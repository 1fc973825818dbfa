/*
 * Puts the header and the sidebar around the home's tabs, and keeps the feed polling for as long
 * as the home is mounted. HomeWrapper sets up the gates, then Frame reads the navigator's state to
 * pass it to the header and to tell Sidebar which tab shows.
 */
import { StyleSheet, View } from 'react-native';
import { hasLxpOption } from '#/models/app-context/memberOptions';
import { isDesktop } from '#/models/app-context/screenSelectors';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { useAppSelector } from '#/store/hooks';
import { FiltersSidebar } from '#/views/catalogue/filters/FiltersSidebar';
import { DesktopLayout } from '#/views/components/page/DesktopLayout';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { HomeHeaderLarge } from './header/HomeHeaderLarge';
import { HomeHeaderSmall } from './header/HomeHeaderSmall';
import { IntroductionTrackGate } from './introduction/IntroductionTrackGate';
import { HomeContentSidebar } from './sidebars/HomeContentSidebar';
import { HomeFeedSidebar } from './sidebars/HomeFeedSidebar';
import { useFeedPolling } from './useFeedPolling';

/** What stands around the scenes of the home. */
export function HomeWrapper(props: NavigatorWrapperProps) {
  // Called here, above PausedWhileCovered and IntroductionTrackGate, so the hook stays mounted
  // whatever those two render.
  useFeedPolling();
  return (
    <PausedWhileCovered>
      <IntroductionTrackGate>
        <Frame {...props} />
      </IntroductionTrackGate>
    </PausedWhileCovered>
  );
}

/**
 * The name of the current tab comes from the navigator's state, so the sidebar changes with the
 * tab without any state of its own. Header is one of two component types: crossing the desktop
 * limit mounts the other one afresh.
 */
function Frame({ state, navigation, children }: NavigatorWrapperProps) {
  const isDesktopScreen = useAppSelector(isDesktop);
  const Header = isDesktopScreen ? HomeHeaderLarge : HomeHeaderSmall;

  return (
    <View style={styles.page}>
      <Header state={state} navigation={navigation} />
      <DesktopLayout renderSidebar={<Sidebar tab={state.routes[state.index]?.name} />}>{children}</DesktopLayout>
    </View>
  );
}

/**
 * Anything but Explore and Flux, an undefined name included, gets the sidebar of the content tab.
 */
function Sidebar({ tab }: { tab: string | undefined }) {
  const design = useDesign();
  const hasLessonTypes = useAppSelector(hasLxpOption);
  // The catalogue's filters leave out the choice of type when the member lacks the LXP option.
  if (tab === 'Explore')
    return <FiltersSidebar filterKey={FILTER_KEYS.CATALOG} design={design} hideTypeFilter={!hasLessonTypes} />;
  return tab === 'Flux' ? <HomeFeedSidebar design={design} /> : <HomeContentSidebar design={design} />;
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden', backgroundColor: white } });
