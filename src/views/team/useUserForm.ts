/*
 * Turns a group's configured fields into a callback that shows the form in a portal. Callers take
 * an undefined result as the sign to hide or disable their button.
 */
import type { ManagedUser } from '#/models/manager/managedUser';
import { getManagedGroupById } from '#/models/manager/selectors';
import { PORTALS } from '#/models/portals/portals';
import type { Id } from '#/models/types';
import { getUserCreationConfigFields } from '#/models/user/communities';
import { goToTeamManagement } from '#/navigation/actions/people';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';

/** What opens a group's form, for this user or else for a new one. Nothing where the group has no form. */
export function useUserForm(groupId: Id | undefined, user?: ManagedUser) {
  const dispatch = useAppDispatch();
  const fields = getUserCreationConfigFields(useAppSelector((state) => getManagedGroupById(state, groupId)));
  // Stays below the hooks, which React needs in the same order on each render.
  if (!groupId || fields.length === 0) return undefined;

  const hide = () => dispatch(hidePortal(PORTALS.TEAM_USER_FIELDS_MODAL));
  // The form is hidden before the navigation, so it isn't left over the team screen.
  const onUserDeleted = () => {
    hide();
    dispatch(goToTeamManagement({ groupId }));
  };
  // Without a user this is undefined, and spreading it adds no key to the portal's props.
  const edition = user && { user, initialValues: user.extData ?? {}, onUserDeleted };
  return () =>
    dispatch(
      showPortal(PORTALS.TEAM_USER_FIELDS_MODAL, { groupId, fields, onSubmit: hide, onClose: hide, ...edition }),
    );
}
