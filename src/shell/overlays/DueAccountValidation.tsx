import { useTranslation } from '#/i18n/useTranslation';
import { doesUserNeedsAccountValidation } from '#/models/app-context/accountSecurity';
import { useAppSelector } from '#/store/hooks';
import { AccountValidation } from '#/views/auth/validation/AccountValidation';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { mustAcceptTerms } from './getDueOverlay';

/** One overlay for the terms and for the securing, so that the first leads into the second. */
export function DueAccountValidation() {
  const t = useTranslation();
  const needsCGUValidation = useAppSelector(mustAcceptTerms);
  const needsAccountValidation = useAppSelector(doesUserNeedsAccountValidation);
  return (
    <ModalLayer
      label={t(needsCGUValidation ? 'global-user:login.terms.title' : 'global-user:login.secureAccount.title')}
    >
      <AccountValidation needsCGUValidation={needsCGUValidation} needsAccountValidation={needsAccountValidation} />
    </ModalLayer>
  );
}
