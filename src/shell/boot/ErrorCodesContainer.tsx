import { useEffect } from 'react';
import { translate } from '#/i18n/translate';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';
import { useAppSelector } from '#/store/hooks';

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
