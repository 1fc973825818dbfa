import { useTranslation } from '#/i18n/useTranslation';
import { toggleCgusDisplay } from '#/services/app-context/actions';
import { logOutKnowingly } from '#/services/app-context/logOutKnowingly';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Cgu } from '#/views/auth/terms/Cgu';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { areTermsDue } from './getDueOverlay';

/** The learner must accept them to go on. */
export function DueTerms() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <ModalLayer label={t('global-user:login.terms.title')}>
      <Cgu hideTabs onCguRefused={() => dispatch(logOutKnowingly({ fromGate: true }))} />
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
