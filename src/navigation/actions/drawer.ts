import { getHomePageDefaultTab } from '#/models/app-context/homeWidgets';
import type { Thunk } from '#/store/types';
import { drawerNavigate, navigate } from '../navigationService';
import { DRAWER_ROUTES, HOME_TABS_ROUTES, type HomeTab } from '../routes/routeNames';

export const goToHome = (): Thunk => () => drawerNavigate(DRAWER_ROUTES.Home);

export const goToDrawerRankings = (): Thunk => () => drawerNavigate(DRAWER_ROUTES.Rankings);

export const goToDrawerOwnProfile = (): Thunk => () => drawerNavigate(DRAWER_ROUTES.UserProfile);

export const goToDrawerTipsEditListPage = (): Thunk => () => drawerNavigate(DRAWER_ROUTES.TipsEditList);

export const goToScanner = (): Thunk => () => drawerNavigate(DRAWER_ROUTES.Scanner);

export const goToMainRoute =
  ({ tabName }: { tabName: HomeTab }): Thunk =>
  () =>
    drawerNavigate(DRAWER_ROUTES.Home, { screen: tabName });

export const goToFlux = () => goToMainRoute({ tabName: HOME_TABS_ROUTES.Flux });

/** The home page, on the tab that the organisation has chosen. */
export const goToDefaultHomeRoute = (): Thunk => (dispatch, getState) => {
  const chosen = getHomePageDefaultTab(getState());
  const tabName = Object.values(HOME_TABS_ROUTES).find((tab) => tab === chosen) ?? HOME_TABS_ROUTES.Content;
  dispatch(goToMainRoute({ tabName }));
};

export const goToExplore = (): Thunk => () => navigate(HOME_TABS_ROUTES.Explore);
