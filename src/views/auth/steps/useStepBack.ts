import { useEffect } from 'react';
import { backButton } from '#/platform/input/backButton';
import { useAndroidBackHandler } from '#/views/components/hooks/useAndroidBackHandler';

/** The back button of a phone or a browser leaves a step of the login, and only then the app. */
export function useStepBack(goBack: (() => void) | undefined) {
  const canGoBack = goBack !== undefined;

  useEffect(() => {
    if (canGoBack) backButton.hold();
  }, [canGoBack]);

  useAndroidBackHandler((press) => {
    // Escape may have been meant for one of the browser's own pop-ups.
    if (!goBack || press === 'escape') return false;
    goBack();
    return true;
  });
}
