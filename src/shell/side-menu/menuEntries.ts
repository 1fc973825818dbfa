import Bell from 'lucide-react-native/icons/bell';
import ChartLine from 'lucide-react-native/icons/chart-no-axes-combined';
import House from 'lucide-react-native/icons/house';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Link from 'lucide-react-native/icons/link';
import MessageCirclePlus from 'lucide-react-native/icons/message-circle-plus';
import Radio from 'lucide-react-native/icons/radio';
import ScanLine from 'lucide-react-native/icons/scan-line';
import Settings from 'lucide-react-native/icons/settings';
import Swords from 'lucide-react-native/icons/swords';
import Trophy from 'lucide-react-native/icons/trophy';
import UserPen from 'lucide-react-native/icons/user-round-pen';
import Users from 'lucide-react-native/icons/users-round';
import type { TextStyle } from 'react-native';
import type { TextKey, Translate } from '#/i18n/translate';
import {
  getCustomMenuItems,
  isLiveModuleEnabled,
  isRankingActive,
  isSuggestQuizzActive,
} from '#/models/app-context/memberOptions';
import type { DesignMenuItem } from '#/models/design/design';
import { getDesign } from '#/models/design/selectors';
import { isEmpty } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import { getManagedGroups } from '#/models/manager/selectors';
import { DEFAULT_MENU_ITEMS, MENU_ITEMS } from '#/models/menu/menuItems';
import { countBadgesToSee, countUncompletedBattles } from '#/models/menu/waitingCounts';
import { canUserPostAnyTipsGlobally } from '#/models/tips/postingRights';
import { goToDefaultHomeRoute } from '#/navigation/actions/drawer';
import { drawerNavigate } from '#/navigation/navigationService';
import { DRAWER_ROUTES, type DrawerRoute } from '#/navigation/routes/routeNames';
import { linkPressed } from '#/services/app-context/actions';
import { openUrl } from '#/services/links/openUrl';
import type { RootState, Thunk } from '#/store/types';
import { type IconComponent, lineIcon } from '#/views/components/icons/icon';

export type MenuEntry = {
  /** Tells the entry from its siblings: its page's name, or the link of one that the organisation has added. */
  readonly key: string;
  /** The drawer entry that it opens, and for which it is marked as the current one. */
  readonly route?: DrawerRoute;
  readonly label: (t: Translate) => string;
  readonly icon: IconComponent;
  /** The address of the organisation's own picture, drawn in place of the icon. */
  readonly iconUrl?: string;
  readonly condition: (state: RootState) => boolean | undefined;
  readonly getNotifNumber: (state: RootState) => number;
  readonly onPress: () => Thunk;
  readonly extraTextStyle?: TextStyle;
  readonly bordersSeparator?: boolean;
};

export const MENU_PAGE_ROUTES = {
  AppHomePage: DRAWER_ROUTES.Home,
  Rankings: DRAWER_ROUTES.Rankings,
  Settings: DRAWER_ROUTES.Settings,
  Profile: DRAWER_ROUTES.UserProfile,
  Notifications: DRAWER_ROUTES.NotificationsList,
  AuthorList: DRAWER_ROUTES.AuthorList,
  TipsEditListMenu: DRAWER_ROUTES.TipsEditList,
  BattleList: DRAWER_ROUTES.BattleList,
  SuggestContent: DRAWER_ROUTES.SuggestContent,
  LiveNavigator: DRAWER_ROUTES.LiveList,
  TeamManagement: DRAWER_ROUTES.TeamManagement,
  Scanner: DRAWER_ROUTES.Scanner,
};

const baseMenuEntry = { condition: () => true, getNotifNumber: () => 0 };

const icon = (drawing: typeof House) => lineIcon(drawing, { strokeWidth: 1.6 });

const page = (
  name: keyof typeof MENU_PAGE_ROUTES,
  label: HeaderKey,
  drawing: typeof House,
  rest?: Partial<MenuEntry>,
): MenuEntry => ({
  ...baseMenuEntry,
  key: name,
  route: MENU_PAGE_ROUTES[name],
  label: (t) => t(`global-user:menu-bar.header.${label}`),
  icon: icon(drawing),
  onPress: () => () => drawerNavigate(MENU_PAGE_ROUTES[name]),
  ...rest,
});

type HeaderKey<Key = TextKey> = Key extends `global-user:menu-bar.header.${infer Name}` ? Name : never;

export const SIDE_MENU_ENTRIES: ReadonlyMap<string, MenuEntry> = new Map([
  [
    MENU_ITEMS.MAIN,
    page('AppHomePage', 'home', House, { onPress: goToDefaultHomeRoute, extraTextStyle: { fontSize: 18 } }),
  ],
  [MENU_ITEMS.RANKINGS, page('Rankings', 'ranking', Trophy, { condition: isRankingActive })],
  [MENU_ITEMS.PROGRESSION, page('Profile', 'progress', ChartLine, { getNotifNumber: countBadgesToSee })],
  [MENU_ITEMS.FORUM, page('Notifications', 'forum', Bell)],
  [MENU_ITEMS.BATTLE_LIST, page('BattleList', 'battle', Swords, { getNotifNumber: countUncompletedBattles })],
  [
    MENU_ITEMS.AUTHOR_LIST,
    page('AuthorList', 'author', UserPen, { condition: (state) => getDesign(state).displayLessonAuthor }),
  ],
  [MENU_ITEMS.TIPS, page('TipsEditListMenu', 'tips', Lightbulb, { condition: canUserPostAnyTipsGlobally })],
  [
    MENU_ITEMS.SUGGEST_CONTENT,
    page('SuggestContent', 'suggestContent', MessageCirclePlus, { condition: isSuggestQuizzActive }),
  ],
  [MENU_ITEMS.LIVE, page('LiveNavigator', 'live', Radio, { condition: isLiveModuleEnabled })],
  [MENU_ITEMS.SETTINGS, page('Settings', 'settings', Settings)],
  [MENU_ITEMS.SCANNER, page('Scanner', 'searchByCode', ScanLine, { bordersSeparator: true })],
  [
    MENU_ITEMS.TEAM,
    page('TeamManagement', 'teamManagement', Users, { condition: (state) => !isEmpty(getManagedGroups(state)) }),
  ],
]);

/** The organisation's menu, in its order. Each entry's `condition` still decides whether it shows. */
export const selectMenuEntries = createSelector([getCustomMenuItems], (items) => {
  const listed: readonly DesignMenuItem[] = items?.length ? items : DEFAULT_MENU_ITEMS;
  return listed
    .filter(({ hidden }) => !hidden)
    .flatMap((item) =>
      item.name === MENU_ITEMS.CUSTOM ? buildCustomMenuEntry(item) : (SIDE_MENU_ENTRIES.get(item.name) ?? []),
    );
});

const LinkIcon = icon(Link);

function buildCustomMenuEntry({ label = '', link = '', icon: iconUrl, _blank }: DesignMenuItem): MenuEntry {
  return {
    ...baseMenuEntry,
    key: link,
    label: () => label,
    icon: LinkIcon,
    iconUrl,
    onPress: () => (dispatch) => (_blank ? openUrl(link) : dispatch(linkPressed(link))),
  };
}
