import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { FailurePage } from '#/views/components/failures/FailurePage';
import { PageLoader } from './PageLoader';
import { loadSignedInBundle, useSignedInBundle } from './signedInBundle';

/** The drawer, once its code has been downloaded. */
export function SignedInApp() {
  const t = useTranslation();
  const { mainColor } = useAppSelector(getDesign);
  const { code, hasFailed } = useSignedInBundle(true);

  if (code) return <code.DrawerLoggedNavigator />;
  if (!hasFailed) return <PageLoader color={mainColor} />;
  return (
    <FailurePage>
      <RoundedButton look="primary" size="large" text={t('global-user:retry')} onPress={loadSignedInBundle} />
    </FailurePage>
  );
}
