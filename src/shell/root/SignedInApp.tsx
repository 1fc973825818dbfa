import { type ReactNode, useEffect, useLayoutEffect } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import { getDesign } from '#/models/design/selectors';
import { renewLaunch } from '#/services/launch/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { FailurePage } from '#/views/components/failures/FailurePage';
import { PageLoader } from './PageLoader';
import { retrySignedInBundle, useSignedInBundle } from './signedInBundle';
import { leaveLoginAddress } from './webAddress';

type Draw = (code: NonNullable<ReturnType<typeof useSignedInBundle>['code']>) => ReactNode;

/** The drawer, once its code has been downloaded. */
export function SignedInApp() {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => dispatch(renewLaunch()), [dispatch]);
  useEffect(leaveLoginAddress, []);
  return withSignedInCode((code) => <code.DrawerLoggedNavigator />);
}

export const withSignedInCode = (draw: Draw) => <Downloaded draw={draw} />;

function Downloaded({ draw }: { draw: Draw }) {
  const t = useTranslation();
  const { mainColor } = useAppSelector(getDesign);
  const { code, hasFailed } = useSignedInBundle(true);

  if (code) return draw(code);
  if (!hasFailed) return <PageLoader color={mainColor} />;
  return (
    <FailurePage>
      <RoundedButton look="primary" size="large" text={t('global-user:retry')} onPress={retrySignedInBundle} />
    </FailurePage>
  );
}
