import { toggleCgusDisplay } from '#/core/app-context/actions';
import { useTranslation } from '#/core/i18n/useTranslation';
import { useAppDispatch, useAppSelector } from '#/core/store/hooks';
import { logout } from '#/services/app-context/logout';
import { Cgu } from '#/views/auth/terms/Cgu';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { areTermsDue } from './getDueOverlay';

/** The learner must accept them to go on. */
export function DueTerms() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <ModalLayer label={t('global-user:login.terms.title')}>
      <Cgu hideTabs onCguRefused={() => dispatch(logout())} />
    </ModalLayer>
  );
}

export function ReadOnlyTerms() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const areDue = useAppSelector(areTermsDue);
  const close = () => dispatch(toggleCgusDisplay());
  return (
    <ModalLayer label={t('global-user:login.terms.title')} onBack={close}>
      <Cgu readonly cguAreAccepted={!areDue} onCguRefused={close} />
    </ModalLayer>
  );
}
