/*
 * Opens and closes full screen for one video player, keeping the store's flag, the screen's
 * orientation and the browser's own full screen in step. `enter` and `leave` change the state, and
 * the effect on `isFullscreen` then listens for an exit made in the browser, which runs `leave` as
 * well.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { allowRotation } from '#/models/app-context/screenClasses';
import { getFullScreenOpen } from '#/models/app-context/screenSelectors';
import { documentFullScreen } from '#/platform/browser/documentFullScreen';
import { screen } from '#/platform/system/screen';
import { disableFullScreen, openFullScreen } from '#/services/app-context/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useAndroidBackHandler } from '#/views/components/hooks/useAndroidBackHandler';
import { useWindowEdges } from '#/views/components/page/windowEdges';
import { black } from '#/views/components/theme/palette';
import { animatedLockToPortrait } from '../media/orientation';

/** It ends by its button, by the back button, by the browser's own means, and with the player. */
export function useVideoFullScreen(videoRatio: number | undefined) {
  const dispatch = useAppDispatch();
  const [hasOpened, setHasOpened] = useState(false);
  // The store's flag is shared, so `hasOpened` marks that this player has raised it. Full screen
  // opened by another view alone does not count here.
  const isFullscreen = useAppSelector(getFullScreenOpen) && hasOpened;

  useWindowEdges(isFullscreen ? black : undefined);

  const enter = () => {
    dispatch(openFullScreen());
    // Where rotation is not allowed, a ratio of 0.56 or 1 locks to portrait, while 1.78 or an
    // unknown one locks to landscape.
    if (allowRotation()) screen.unlockOrientation();
    else if (typeof videoRatio === 'number' && videoRatio <= 1) screen.lockToPortrait();
    else screen.lockToLandscape();
    setHasOpened(true);
    documentFullScreen.request();
  };
  const leave = () => {
    dispatch(disableFullScreen());
    animatedLockToPortrait();
    setHasOpened(false);
  };

  const onLeft = useEffectEvent(leave);
  useEffect(() => () => onLeft(), []);
  useEffect(() => {
    if (!isFullscreen) return;
    const stopListening = documentFullScreen.onExit(() => onLeft());
    return () => {
      // Listening ends first, so that the hook's own `exit` is not taken for one made in the
      // browser.
      stopListening();
      documentFullScreen.exit();
    };
  }, [isFullscreen]);

  useAndroidBackHandler(() => {
    if (isFullscreen) leave();
    return isFullscreen;
  });

  return { isFullscreen, onFullscreenToggle: isFullscreen ? leave : enter };
}
