import type { UserNotification } from '#/models/notifications/userNotification';
import { FETCH_USER_NOTIFICATIONS } from '#/store/ActionTypes';
import type { RequestThunk } from '#/store/types';
import { fsaRequest } from '../request/fsaRequest';
import { MaxRefresh } from '../request/throttles';
import * as requests from './requests';

type NotificationsThunk = RequestThunk<readonly UserNotification[]>;

export const fetchUserNotifications = (): NotificationsThunk => (dispatch, getState) =>
  fsaRequest(dispatch, getState, requests.fetchUserNotifications(), FETCH_USER_NOTIFICATIONS);

const gate = MaxRefresh(30);
export const refreshUserNotifications = (): NotificationsThunk => (dispatch) =>
  gate(() => dispatch(fetchUserNotifications()));
