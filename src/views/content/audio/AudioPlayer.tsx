import { useEffect, useState } from 'react';
import { catchError, concat, defer, EMPTY, ignoreElements, type Observable, tap } from 'rxjs';
import { getLocalPathFromState } from '#/models/offline/selectors';
import { holdSound, type Sound } from '#/platform/audio/sound';
import { captureException } from '#/platform/reporting/crashReports';
import { eraseOfflineFile } from '#/services/offline/actions';
import { useAppDispatch } from '#/store/hooks';
import type { Thunk } from '#/store/types';
import { AudioPlayerControls } from './AudioPlayerControls';

/** The player of a sound inside a text. It loads nothing until it is pressed, and lets go when it is not active. */
export function AudioPlayer({ uri, isActive = true }: { uri: string; isActive?: boolean }) {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<'unloaded' | 'wanted' | 'failed'>('unloaded');
  const [sound, setSound] = useState<Sound>();

  useEffect(() => {
    if (!isActive) setStatus('unloaded');
  }, [isActive]);

  useEffect(() => {
    if (status !== 'wanted') return;
    const holding = dispatch(loadSound(uri)).subscribe({ next: setSound, error: () => setStatus('failed') });
    return () => {
      holding.unsubscribe();
      setSound(undefined);
    };
  }, [dispatch, status, uri]);

  return (
    <AudioPlayerControls
      autoplay
      audioRef={sound}
      isLoading={status === 'wanted' && !sound}
      isInError={status === 'failed'}
      disableContainerPress={Boolean(sound)}
      disableControls={!sound}
      onContainerPress={() => setStatus('wanted')}
      onError={() => setStatus('failed')}
    />
  );
}

/** From the offline copy if there is one. A broken copy is erased, and the address is tried. */
const loadSound =
  (uri: string): Thunk<Observable<Sound>> =>
  (dispatch, getState) => {
    const load = (path: string) => holdSound(path).pipe(tap({ error: captureException }));
    const localPath = getLocalPathFromState(getState(), uri);
    if (!localPath) return load(uri);

    const erase = defer(() => dispatch(eraseOfflineFile(uri))).pipe(
      ignoreElements(),
      catchError(() => EMPTY),
    );
    return load(localPath).pipe(catchError(() => concat(erase, load(uri))));
  };
