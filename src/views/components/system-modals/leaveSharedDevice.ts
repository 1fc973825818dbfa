import { moveAfterFarewells } from '#/navigation/farewells';
import { logout } from '#/services/app-context/logout';
import type { Thunk } from '#/store/types';

/** Logs out once the page below has saved its work, which the learner finds again at their next sign-in. */
export const leaveSharedDevice = (): Thunk => (dispatch) =>
  moveAfterFarewells(() => dispatch(logout({ fromSharedDevice: true })));
