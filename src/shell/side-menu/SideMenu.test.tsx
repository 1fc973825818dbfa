import { fireEvent, screen } from '@testing-library/react-native';
import type { Design } from '#/models/design/design';
import { OVERRIDE_DEFAULT_DESIGN } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { SideMenu } from './SideMenu';

function show(overrideDesign: Partial<Design>) {
  const store = initStore();
  store.dispatch({ type: OVERRIDE_DEFAULT_DESIGN, overrideDesign });
  renderWithStore(<SideMenu currentPageName="DrawerSettings" />);
  return store;
}

const rows = () => screen.getAllByTestId(/^menu\.item\./).map(({ props }) => props.testID.slice('menu.item.'.length));

const named = (...names: string[]) => names.map((name) => ({ name }));

test.each<[string, Partial<Design>, string[]]>([
  [
    'no menu of its own gets the default one, which has no live entry',
    { menuItems: [], isLiveModuleEnabled: true },
    ['AppHomePage', 'Rankings', 'Profile', 'Notifications', 'BattleList', 'SuggestContent', 'Settings', 'Scanner'],
  ],
  [
    'a menu keeps its order, without what is hidden or unknown',
    { menuItems: [...named('Scanner', 'Logout', 'constructor'), { name: 'Forum', hidden: true }, ...named('main')] },
    ['Scanner', 'AppHomePage'],
  ],
  [
    'features switched off, or not for this learner, loses their entries',
    {
      rankingDisabled: 'true',
      menuItems: named('main', 'Rankings', 'AuthorList', 'LiveSessionList', 'TeamManagement', 'TipsEditList'),
    },
    ['AppHomePage'],
  ],
  [
    'features switched on has their entries',
    { displayLessonAuthor: true, isLiveModuleEnabled: true, menuItems: named('AuthorList', 'LiveSessionList') },
    ['AuthorList', 'LiveNavigator'],
  ],
])('a design with %s', (_case, design, expected) => {
  show(design);
  expect(rows()).toEqual(expected);
});

test("the organisation's own entry opens its link, and only the current page is marked", () => {
  const link = 'https://intranet.dornel.example';
  const store = show({ menuItems: [{ name: 'custom', label: 'Intranet', link }, ...named('Settings')] });
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Settings');

  fireEvent.press(screen.getByRole('button', { name: 'Intranet' }));
  expect(store.getState().appContextNatif.followLink).toBe(link);
});

test.each([
  ['shared', true],
  ['personal', false],
] as const)('on a %s device it offers to log out: %s', (type, offered) => {
  show({ devices: { type } });
  expect(screen.queryByRole('button', { name: 'Log out' }) !== null).toBe(offered);
});
