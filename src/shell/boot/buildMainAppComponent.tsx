import { type ComponentType, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { allowRotation } from '#/models/app-context/screenClasses';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { captureException } from '#/platform/reporting/crashReports';
import { screen } from '#/platform/system/screen';
import { init } from '#/services/api';
import { initCustomAnimations } from '#/views/components/animation/customAnimations';
import { ErrorBoundary } from '#/views/components/ErrorBoundary';
import { RestartContext } from '#/views/components/failures/RestartContext';
import { AppFailure } from './AppFailure';
import { AppLoader } from './AppLoader';
import { AppTree } from './AppTree';
import { createBoot, startAfresh } from './createBoot';

/** Does what must be done before anything is drawn, and returns the root component. Called once. */
export function buildMainAppComponent(params: AppCreationParams): ComponentType {
  screen.prepare();
  initCustomAnimations();
  keepUpright();
  init(params.urlLaunchParams, params.appConfig);

  // Android mounts the root anew when it recreates the activity. The store and its persister must stay the same.
  const boot = createBoot(params);
  return () => (
    <>
      <StatusBar barStyle="dark-content" />
      <Root boot={boot} params={params} />
    </>
  );
}

function keepUpright() {
  if (!allowRotation()) screen.lockToPortrait();
}

function Root({ boot, params }: { boot: () => Promise<void>; params: AppCreationParams }) {
  const [status, setStatus] = useState<'booting' | 'failed' | 'ready'>('booting');
  const [restarts, setRestarts] = useState(0);

  // Android locks an activity, not the app: the next one turns freely, and a push starts the app without any.
  useEffect(keepUpright, []);

  useEffect(() => {
    if (status !== 'booting') return;
    boot().then(
      () => setStatus('ready'),
      (error) => {
        captureException(error);
        setStatus('failed');
      },
    );
  }, [boot, status]);

  const restart = () => {
    startAfresh(params);
    setRestarts((count) => count + 1);
  };

  if (status === 'booting') return <AppLoader loaderColor={params.loaderColor} />;
  if (status === 'failed') return <AppFailure onRetry={() => setStatus('booting')} />;
  return (
    <RestartContext value={restart}>
      <ErrorBoundary key={restarts} fallback={<AppFailure onRetry={restart} />}>
        <AppTree />
      </ErrorBoundary>
    </RestartContext>
  );
}
