import { useEffect } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { markFirstScreenShown } from '#/platform/firstScreen';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { FailurePage } from '#/views/components/failures/FailurePage';
import { darkBlue500, white } from '#/views/components/theme/palette';

/** Stands in for the whole app. It reads nothing from the store, which may be what failed. */
export function AppFailure({ onRetry }: { onRetry: () => void }) {
  const t = useTranslation();
  // The crash reporter waits for a first screen, and there may be no other.
  useEffect(markFirstScreenShown, []);

  return (
    <FailurePage>
      <RoundedButton
        text={t('global-user:retry')}
        size="large"
        bgColor={darkBlue500}
        textColor={white}
        onPress={onRetry}
      />
    </FailurePage>
  );
}
