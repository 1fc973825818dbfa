/*
 * Builds a stack navigator component around one table of routes, with the caller choosing which
 * route lies at the bottom. A call to the factory makes one Stack object and returns a component
 * that closes over it; rendering that component registers the screens and passes the options on to
 * the navigator. Several entries are themselves tab or stack navigators, so a route here can open
 * a further level of navigation with its own current page. The starting route is typed by
 * MainStackRoute and the table by MainStackParams, so a new page concerns those types as well as
 * the list of screens.
 */
import { createCustomStackNavigator } from '#/navigation/factories/createCustomStackNavigator';
import { type MainStackRoute, ROUTER_ID } from '#/navigation/routes/routeNames';
import type { MainStackParams } from '#/navigation/routes/routeParams';
import { AuthorListScreen } from '#/views/catalogue/authors/AuthorListScreen';
import { LessonListScreen } from '#/views/catalogue/lists/LessonListScreen';
import { Scanner } from '#/views/catalogue/scanner/Scanner';
import { LessonSearch } from '#/views/catalogue/search/LessonSearch';
import { TrackPage } from '#/views/catalogue/tracks/TrackPage';
import { TrackRecommendedList } from '#/views/catalogue/tracks/TrackRecommendedList';
import { DiscussionCommentsList } from '#/views/feed/discussions/DiscussionCommentsList';
import { DiscussionListRoot } from '#/views/feed/discussions/DiscussionListRoot';
import { HomeTabNavigator } from '#/views/home/HomeTabNavigator';
import { NotificationsList } from '#/views/home/notifications/NotificationsList';
import { BattleTabNavigator } from '#/views/lesson/battles/BattleTabNavigator';
import { LessonStackNavigator } from '#/views/lesson/LessonStackNavigator';
import { LessonStartScreen } from '#/views/lesson-start/LessonStartScreen';
import { ChallengeScreen } from '#/views/practice/ChallengeScreen';
import { MemorizeStackNavigator } from '#/views/practice/MemorizeStackNavigator';
import { UserProfileBadgesRoot } from '#/views/profile/lists/UserProfileBadgesRoot';
import { UserProfileCategoriesProgressionRoot } from '#/views/profile/lists/UserProfileCategoriesProgressionRoot';
import { UserProfileCertificatesRoot } from '#/views/profile/lists/UserProfileCertificatesRoot';
import { UserProfileLessonsRoot } from '#/views/profile/lists/UserProfileLessonsRoot';
import { UserProfileTipsRoot } from '#/views/profile/lists/UserProfileTipsRoot';
import { UserProfileRoot } from '#/views/profile/page/UserProfileRoot';
import { Settings } from '#/views/profile/settings/Settings';
import { RankingTabNavigator } from '#/views/ranking/screens/RankingTabNavigator';
import { LiveSessionCreation } from '#/views/sessions/LiveSessionCreation';
import { LiveTabNavigator } from '#/views/sessions/LiveTabNavigator';
import { SuggestContentScreen } from '#/views/suggestion/SuggestContentScreen';
import { TeamManagerStackNavigator } from '#/views/team/TeamManagerStackNavigator';
import { TipsViewTabNavigator } from '#/views/tips/TipsViewTabNavigator';
import { ViewTipPage } from '#/views/tips/ViewTipPage';
import { ViewTipsCategory } from '#/views/tips/ViewTipsCategory';
import { TipsEditList } from '#/views/tips-editor/own-tips/TipsEditList';
import { TipsEditionStackNavigator } from '#/views/tips-editor/TipsEditionStackNavigator';

/** A drawer entry's stack. All of them hold every page, and differ only in the one at the bottom. */
export function createMainStackNavigator(options: { initialRouteName: MainStackRoute }) {
  // Made once per factory call, outside the component, so that Navigator and Screen keep the same
  // identity from one render to the next. Inside MainStackNavigator this would ask for a new Stack
  // at each render, and React remounts a subtree whose component type has changed: the history and
  // the local state of the open pages would go with it.
  const Stack = createCustomStackNavigator<MainStackParams>();

  // What comes back is a component type, so the factory belongs where it runs once, such as module
  // level, and not in a render. Two calls give two separate components with separate histories.
  // With initialRouteName 'Settings', for example, the stack opens on Settings and can still push
  // Lesson, and going back from there ends at Settings, not at Home.
  return function MainStackNavigator() {
    // The order of the screens does not choose the first page, since initialRouteName does;
    // without it React Navigation would start on the first one listed, Home. The id is the same
    // for each stack built here, so a nested page that looks up its parent by this id finds the
    // main stack around it, whichever one that is. The options are spread after the id, so they
    // must not carry an id of their own; their type allows initialRouteName alone.
    return (
      <Stack.Navigator id={ROUTER_ID.MAIN_STACK} {...options}>
        <Stack.Screen name="Home" component={HomeTabNavigator} />
        <Stack.Screen name="LessonSearch" component={LessonSearch} />
        <Stack.Screen name="LessonList" component={LessonListScreen} />
        <Stack.Screen name="Lesson" component={LessonStackNavigator} />
        <Stack.Screen name="Settings" component={Settings} />
        <Stack.Screen name="Scanner" component={Scanner} />
        <Stack.Screen name="TrackRecommendedList" component={TrackRecommendedList} />
        <Stack.Screen name="Rankings" component={RankingTabNavigator} />
        <Stack.Screen name="ViewTipPage" component={ViewTipPage} />
        <Stack.Screen name="ViewTipsPage" component={TipsViewTabNavigator} />
        <Stack.Screen name="ViewTipsCategory" component={ViewTipsCategory} />
        <Stack.Screen name="NotificationsList" component={NotificationsList} />
        <Stack.Screen name="TrackPage" component={TrackPage} />
        <Stack.Screen name="LessonStart" component={LessonStartScreen} />
        <Stack.Screen name="BattleList" component={BattleTabNavigator} />
        <Stack.Screen name="LiveSessionCreation" component={LiveSessionCreation} />
        <Stack.Screen name="DiscussionCommentsList" component={DiscussionCommentsList} />
        <Stack.Screen name="DiscussionList" component={DiscussionListRoot} />
        <Stack.Screen name="Memorize" component={MemorizeStackNavigator} />
        <Stack.Screen name="Challenge" component={ChallengeScreen} />
        <Stack.Screen name="SuggestContent" component={SuggestContentScreen} />
        <Stack.Screen name="UserProfile" component={UserProfileRoot} />
        <Stack.Screen name="UserProfileLessons" component={UserProfileLessonsRoot} />
        <Stack.Screen name="UserProfileBadges" component={UserProfileBadgesRoot} />
        <Stack.Screen name="UserProfileCertificates" component={UserProfileCertificatesRoot} />
        <Stack.Screen name="UserProfileTips" component={UserProfileTipsRoot} />
        <Stack.Screen name="UserProfileCategoriesProgression" component={UserProfileCategoriesProgressionRoot} />
        <Stack.Screen name="AuthorList" component={AuthorListScreen} />
        <Stack.Screen name="TeamManagement" component={TeamManagerStackNavigator} />
        <Stack.Screen name="TipsEdit" component={TipsEditionStackNavigator} />
        <Stack.Screen name="TipsEditList" component={TipsEditList} />
        <Stack.Screen name="LiveList" component={LiveTabNavigator} />
      </Stack.Navigator>
    );
  };
}
