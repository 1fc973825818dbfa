import { toggleCgusDisplay } from '#/core/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { logout } from '#/services/app-context/logout';
import { Cgu } from '#/views/auth/terms/Cgu';
import { areTermsDue } from './getDueOverlay';

/** The learner must accept them to go on. */
export function DueTerms() {
  const dispatch = useAppDispatch();
  return <Cgu hideTabs onCguRefused={() => dispatch(logout())} />;
}

export function ReadOnlyTerms() {
  const dispatch = useAppDispatch();
  const areDue = useAppSelector(areTermsDue);
  return <Cgu readonly cguAreAccepted={!areDue} onCguRefused={() => dispatch(toggleCgusDisplay())} />;
}
