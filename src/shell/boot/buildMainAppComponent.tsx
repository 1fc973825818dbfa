import { type ComponentType, useEffect, useState } from 'react';
import { allowRotation } from '#/models/app-context/screenClasses';
import type { AppCreationParams } from '#/models/launch/appCreationParams';
import { captureException } from '#/platform/reporting/crashReports';
import { screen } from '#/platform/system/screen';
import { init } from '#/services/api';
import { initCustomAnimations } from '#/views/components/animation/customAnimations';
import { AppLoader } from './AppLoader';
import { AppTree } from './AppTree';
import { bootApp } from './bootApp';

/** Does what must be done before anything is drawn, and returns the root component. Called once. */
export function buildMainAppComponent(params: AppCreationParams): ComponentType {
  screen.prepare();
  initCustomAnimations();
  if (!allowRotation()) screen.lockToPortrait();
  init(params.urlLaunchParams, params.appConfig);

  let boot: Promise<void> | undefined;
  // Android mounts the root anew when it recreates the activity. The store and its persister must stay the same.
  const bootOnce = () => {
    boot ??= bootApp(params);
    return boot;
  };

  return () => <Root boot={bootOnce} loaderColor={params.loaderColor} />;
}

function Root({ boot, loaderColor }: { boot: () => Promise<void>; loaderColor: string | undefined }) {
  const [rehydrated, setRehydrated] = useState(false);

  useEffect(() => {
    boot().then(() => setRehydrated(true), captureException);
  }, [boot]);

  return rehydrated ? <AppTree /> : <AppLoader loaderColor={loaderColor} />;
}
