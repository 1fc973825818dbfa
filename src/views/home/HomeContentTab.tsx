/*
 * Shows the home's main tab: a banner, notices and the list of widgets in one scroll view with
 * pull to refresh. Each scroll event of the focused tab drives the shared scrollAnimation and also
 * reaches a listener, which feeds the end-of-page tracking and notes whether the page is at its
 * top. That last fact decides whether a pull may start. The count from useEndOfPage goes down to
 * the content through EndOfPageContext.
 */
import { useIsFocused } from '@react-navigation/native';
import { use, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { mustHaveASecuredAccount } from '#/models/app-context/accountSecurity';
import { getWindowDimensions, isDesktop, isLargeScreen, isTabletteMode } from '#/models/app-context/screenSelectors';
import { hasIntegrationType } from '#/models/app-context/selectors';
import { canShowMergeBanner } from '#/models/home/homeSelectors';
import { fetchAll } from '#/services/full-load/fetchAll';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER } from '#/views/components/animation/animationValues';
import { ScrollViewWrapper } from '#/views/components/page/ScrollViewWrapper';
import { white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { AccountMergeBanner } from './banners/AccountMergeBanner';
import { HomeBannerLarge } from './banners/HomeBannerLarge';
import { HomeBannerMobile } from './banners/HomeBannerMobile';
import { NewAppVersionBanner } from './banners/NewAppVersionBanner';
import { SecureAccountMessage } from './banners/SecureAccountMessage';
import { EndOfPageContext, useEndOfPage } from './endOfPage';
import { HomeRoutesContext } from './HomeRoutesContext';
import { getSceneTopPadding } from './header/headerSizes';
import { PullToRefreshView } from './PullToRefreshView';
import { sceneStyles } from './sceneStyles';
import { HomeWidgetList } from './widgets/HomeWidgetList';

export function HomeContentTab() {
  const dispatch = useAppDispatch();
  const design = useDesign();
  const isFocused = useIsFocused();
  const { scrollAnimation } = use(HomeRoutesContext);
  // True from the start, since no scroll event comes before the first movement and a pull must
  // work at once.
  const [isAtTop, setIsAtTop] = useState(true);
  const isDesktopScreen = useAppSelector(isDesktop);
  const paddingTop = useAppSelector(getSceneTopPadding);
  // The spinner follows the loading of the lessons alone, whatever else fetchAll has still to
  // bring.
  const isLoading = useAppSelector((state) => state.loadingStatus.lessons === 'loading');

  const { timesReached, followScroll } = useEndOfPage();

  // An Animated.event that runs on the native driver needs an animated component to attach to.
  // Without a scrollAnimation, outside the home, the plain wrapper does.
  const Scroller = scrollAnimation ? Animated.ScrollView : ScrollViewWrapper;
  // The tabs share one scrollAnimation, so a tab that isn't focused must not write its own offset
  // into it. Without the shared value there is no handler at all, and then neither followScroll
  // nor setIsAtTop is called.
  const onScroll =
    scrollAnimation && isFocused
      ? Animated.event([{ nativeEvent: { contentOffset: { y: scrollAnimation } } }], {
          useNativeDriver: NATIVE_DRIVER,
          // Runs in JavaScript beside the animation, for what React state needs. An offset of 0 or
          // -20 counts as the top, 1 doesn't.
          listener: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
            followScroll(event);
            // On ios the offset is negative during the pull.
            setIsAtTop(event.nativeEvent.contentOffset.y <= 0);
          },
        })
      : undefined;

  // PullToRefreshView must have the scroller as its one direct child: the native version clones it
  // to add the refresh control, and its own bounces then replaces the false given here. Desktop
  // turns the pull off but keeps the wrapper, so the scroller isn't mounted anew when the screen
  // changes size.
  return (
    <PullToRefreshView
      design={design}
      isOff={isDesktopScreen}
      isDisabled={!isAtTop}
      isRefreshing={isLoading}
      topOffset={paddingTop}
      onRefresh={() => fireAndForget(dispatch(fetchAll()))}
    >
      <Scroller
        bounces={false}
        overScrollMode="never"
        scrollEnabled={isFocused}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={[styles.content, { paddingTop }, isDesktopScreen && sceneStyles.aroundCard]}
      >
        <EndOfPageContext value={timesReached}>
          <Content />
        </EndOfPageContext>
      </Scroller>
    </PullToRefreshView>
  );
}

function Content() {
  const design = useDesign();
  const isLarge = useAppSelector(isLargeScreen);
  const isTablette = useAppSelector(isTabletteMode);
  const isDesktopScreen = useAppSelector(isDesktop);
  // Selects the number rather than the whole dimensions, so a change of height alone doesn't
  // render the content again.
  const windowWidth = useAppSelector((state) => getWindowDimensions(state).width);
  const isMerging = useAppSelector(canShowMergeBanner);
  // An organisation with an integration type doesn't get the message, whatever
  // mustHaveASecuredAccount says.
  const needsSecureAccount = useAppSelector((state) => !hasIntegrationType(state) && mustHaveASecuredAccount(state));

  // The list gets the window's width only on a screen that isn't large. On a large one the content
  // doesn't span the window, so the width is left undefined.
  return (
    <View style={[styles.container, isDesktopScreen && sceneStyles.card]}>
      {isMerging && <AccountMergeBanner />}
      {isDesktopScreen ? (
        <HomeBannerLarge design={design} />
      ) : (
        <HomeBannerMobile design={design} isTablette={isTablette} />
      )}
      <NewAppVersionBanner />
      {needsSecureAccount && <SecureAccountMessage />}
      <HomeWidgetList isLarge={isLarge} design={design} containerWidth={isLarge ? undefined : windowWidth} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  container: { flexGrow: 1, backgroundColor: white },
});
