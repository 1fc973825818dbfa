/** The hub through which every action type is reached, but for the app context's own (`AppContextActionTypes`). */
export * from './action-types/AdminActionTypes';
export * from './action-types/AppActionTypes';
export * from './action-types/MemberActionTypes';
export { ProfilesActionTypes } from './action-types/ProfilesActionTypes';
export { TimelineActionsActionTypes } from './action-types/TimelineActionsActionTypes';
