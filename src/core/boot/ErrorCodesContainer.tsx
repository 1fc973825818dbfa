import { useEffect } from 'react';
import { translate } from '#/core/i18n/translate';
import { useAppSelector } from '#/core/store/hooks';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';

/** Says why a sign-in was refused, when the server gave a code for it. */
export function ErrorCodesContainer() {
  const code = useAppSelector((state) => state.appContext.errorCodesContainerCode);
  const isEnabled = useAppSelector((state) => state.appContext.enableErrorCodesContainer);

  useEffect(() => {
    if (!code || !isEnabled) return;
    const text = translate([`global-user:errorCodes.C_${code}`, 'global-user:toast.error']);
    toast({ type: TOAST_TYPE.ERROR, duration: 5000, text });
  }, [code, isEnabled]);

  return null;
}
