/*
 * Shows one timeline feed at a time, the main one or a community's. The outer component settles
 * whether there is a feed at all: with neither the main feed nor a chosen community it renders
 * nothing and dispatches a filter change towards the first community. The inner one selects the
 * items of that feed, marks its newest action as seen while the tab is focused, and lets the
 * paging state decide what stands in for an empty list. The chooser and the list share the
 * animated value of HomeRoutesContext: the list's scrolling drives it, and the chooser slides by
 * it.
 */
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isDesktop, isLargeScreen } from '#/models/app-context/screenSelectors';
import { alpha } from '#/models/design/colors';
import { isMasterFeedEnabled } from '#/models/feed/access';
import { getCurrentCommunity } from '#/models/feed/currentFeed';
import { getTimelineFeedData } from '#/models/feed/feedItems';
import { getFeedFirstTimelineActionId } from '#/models/feed/selectors';
import { MAIN_FEED_ID } from '#/models/feed/timelineAction';
import { FILTER_KEYS } from '#/models/filters/filterKeys';
import { canUserPostTipsInSomeFeed } from '#/models/tips/postingRights';
import { getFluxUserGroups, hasFeedCommunities } from '#/models/user/communities';
import type { UserGroup } from '#/models/user/userGroup';
import { HOME_TABS_ROUTES } from '#/navigation/routes/routeNames';
import { updateFilter } from '#/services/app-context/filters';
import { markMostRecentActionSeen } from '#/services/feed/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import * as Animatable from '#/views/components/animation/animatable';
import { slidesAway, useScrollTranslateYAnimation } from '#/views/components/animation/scrollAnimations';
import { useMinute } from '#/views/components/hooks/useMinute';
import { LoadFailure } from '#/views/components/messages/LoadFailure';
import { DESKTOP_CONTAINER_PADDING } from '#/views/components/page/desktopConstants';
import { useDesign } from '#/views/components/theme/useDesign';
import { HomeRoutesContext } from '#/views/home/HomeRoutesContext';
import { CreateTipActionButton } from '#/views/tips-editor/creation-menu/CreateTipActionButton';
import { TimelineGroupChooserBtn } from './communities/GroupChooserButton';
import { TimelineEmptyFeed } from './TimelineEmptyFeed';
import { TimelineFeedList } from './TimelineFeedList';
import { useFeedPaging } from './useFeedPaging';

/** The main feed, or that of the community which the learner has chosen. */
export function HomeFluxTab() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const community = useAppSelector(getCurrentCommunity);
  // A chosen community is enough for a feed, even where the main feed is disabled.
  const hasFeed = useAppSelector(isMasterFeedEnabled) || Boolean(community);
  // Undefined for a user without such groups. If the main feed is disabled too, no filter is set
  // and the tab stays blank.
  const firstCommunityId = useAppSelector((state) => getFluxUserGroups(state)[0]?._id);

  useEffect(() => {
    // Waits for focus, so that a tab in the background does not change the filter. Once a
    // community is found, `hasFeed` is true and the effect has nothing more to dispatch.
    if (isFocused && !hasFeed && firstCommunityId)
      dispatch(updateFilter({ filterKey: FILTER_KEYS.FEED, filter: 'groupId', value: firstCommunityId }));
  }, [isFocused, hasFeed, firstCommunityId, dispatch]);

  return hasFeed ? <Feed community={community} isFocused={isFocused} /> : null;
}

function Feed({ community, isFocused }: { community: UserGroup | undefined; isFocused: boolean }) {
  const dispatch = useAppDispatch();
  const design = useDesign();
  const now = useMinute();
  const { scrollAnimation } = use(HomeRoutesContext);
  // The main feed has an id of its own, so the selectors, the paging and the list's key work alike
  // for both kinds of feed.
  const feedId = community?._id ?? MAIN_FEED_ID;
  const items = useAppSelector((state) => getTimelineFeedData(state, feedId, now));
  const newestId = useAppSelector((state) => getFeedFirstTimelineActionId(state, feedId));
  // Takes the community's id and not `feedId`: on the main feed the selector gets undefined
  // instead of the main feed's id.
  const canPost = useAppSelector((state) => canUserPostTipsInSomeFeed(state, community?._id));
  const isLarge = useAppSelector(isLargeScreen);
  const isDesktopScreen = useAppSelector(isDesktop);
  const hasChooser = useAppSelector(hasFeedCommunities) && !isDesktopScreen;
  const paging = useFeedPaging({ feedId, isEmpty: items.length === 0, isShown: isFocused });
  // The first 40 of the scroll offset move the chooser up by 100.
  const slide = useScrollTranslateYAnimation({
    animationValue: scrollAnimation,
    from: 0,
    to: 40,
    translateValue: -100,
  });

  useEffect(() => {
    // `newestId` is a dependency so that an action which arrives while the feed is on screen is
    // marked too. A feed without a first action has nothing to mark.
    if (isFocused && newestId) dispatch(markMostRecentActionSeen({ feedId }));
  }, [isFocused, newestId, feedId, dispatch]);

  // An effect event reads the current focus and animated value without making them dependencies,
  // so the effect below follows the feed alone and not each change of focus. The reset is needed
  // because the value still holds the offset of the previous feed, and an empty feed has no list
  // that could scroll it back.
  const bringHeaderBack = useEffectEvent(() => isFocused && scrollAnimation?.setValue(0));
  // `void` drops the result, which is false without focus: an effect may return only a cleanup
  // function or undefined.
  useEffect(() => void bringHeaderBack(), [feedId]);

  // The content starts below what floats over it. A phone with the chooser gets 96 + 56 = 152 at
  // the top. On a desktop `hasChooser` is false, so the container padding stands alone.
  const padding = {
    paddingTop: (isDesktopScreen ? DESKTOP_CONTAINER_PADDING : 96) + (hasChooser ? 56 : 0),
    paddingHorizontal: isDesktopScreen ? 2 : isLarge ? 30 : 8,
    paddingBottom: 76,
  };

  // An empty feed has three faces: the empty message once nothing more can be fetched, a retry
  // after a failure, and otherwise the spinner. When there are items, the footer spins only while
  // older ones are loading.
  return (
    <View style={[styles.tab, !isDesktopScreen && { backgroundColor: alpha(design.mainColor, 0.06) }]}>
      {hasChooser && (
        <Animated.View {...slidesAway} style={[styles.chooser, slide]}>
          <TimelineGroupChooserBtn />
        </Animated.View>
      )}
      {items.length > 0 ? (
        <TimelineFeedList
          // Each feed starts at its top.
          key={feedId}
          data={items}
          isLarge={isLarge}
          scrollAnimation={scrollAnimation}
          scrollEnabled={isFocused}
          onEndReached={paging.askForOlder}
          ListFooterComponent={<Spinner isShown={paging.isLoading && paging.canFetchMore} />}
          contentContainerStyle={padding}
        />
      ) : (
        <View style={styles.empty}>
          {!paging.canFetchMore && <TimelineEmptyFeed currentGroup={community} postInCommunityAllowed={canPost} />}
          {paging.canFetchMore &&
            (paging.hasFailed ? <LoadFailure onRetry={paging.askForOlder} /> : <Spinner isShown />)}
        </View>
      )}
      {isFocused && canPost && (
        <CreateTipActionButton design={design} sourcePage={HOME_TABS_ROUTES.Flux} communityId={community?._id} />
      )}
    </View>
  );
}

/** Always as high: a list whose length changes tells of its end again. */
function Spinner({ isShown }: { isShown: boolean }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  return (
    <View style={styles.spinner}>
      <Animatable.View mounted={isShown} animation="fadeIn" unmountAnimation="fadeOut">
        <ActivityIndicator aria-label={t('global-user:loading')} size={30} color={mainColor} />
      </Animatable.View>
    </View>
  );
}

/**
 * The chooser's row spans the whole width above the list. With `box-none` the row itself takes no
 * touches, so those beside the button reach the list.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  chooser: {
    position: 'absolute',
    zIndex: 1,
    top: 80,
    left: 0,
    right: 0,
    paddingTop: 14,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  empty: { marginTop: 150 },
  spinner: { height: 40, alignItems: 'center', justifyContent: 'center' },
});
