/*
 * Copies a picked video into the document folder under a fresh name, padded to a 1:1 picture, and
 * hands the copy with its length in milliseconds to the caller. The hook keeps the loading flag
 * around a run, while convert does the work as a stream: pad, measure, check, and on an error
 * remove the copy.
 */
import { useState } from 'react';
import { catchError, lastValueFrom, map, mergeMap, of, throwError } from 'rxjs';
import { translate } from '#/i18n/translate';
import { createClientId } from '#/models/ids';
import type { PickedVideo } from '#/platform/pictures/videoPicker';
import { getFileExtensionFromUrl, getFilePathWithPrefix } from '#/platform/storage/filePaths';
import { fileSystem } from '#/platform/storage/fileSystem';
import { removeFile } from '#/services/offline/fileOperations';
import type { VideoData } from '#/services/tips/media/assetFiles';
import { getVideoDuration, padVideoToRatio } from '#/services/tips/media/toolCommands';
import { TOAST_TYPE, toast } from '#/services/toasts/toast';

/** Makes a square copy of a video from the library. */
export function useVideoImport(onImported: (video: VideoData) => void) {
  const [isLoading, setIsLoading] = useState(false);

  const importVideo = (video: PickedVideo) => {
    setIsLoading(true);
    // The failure handler is the second argument of then, so it covers the conversion but not an
    // error thrown by onImported.
    lastValueFrom(convert(video))
      .then(onImported, () => toast({ type: TOAST_TYPE.ERROR, text: translate('global-user:videoEncodingFailed') }))
      .finally(() => setIsLoading(false));
  };

  return { isLoading, importVideo };
}

function convert({ path, duration }: PickedVideo) {
  const extension = getFileExtensionFromUrl(path, 'mp4');
  const url = getFilePathWithPrefix(`${fileSystem.documentFolder}/${createClientId()}-padded.${extension}`);
  // If the picker gives no length, or 0, it is read from the padded copy in seconds: 2.5 becomes
  // 2500.
  const measure = () => (duration ? of(duration) : getVideoDuration(url).pipe(map((seconds) => seconds * 1000)));
  return padVideoToRatio({ videoInput: path, videoOutput: url, ratio: 1 }).pipe(
    mergeMap(measure),
    map((length): VideoData => {
      // Thrown inside the stream, so that catchError below removes the copy as well.
      if (length === 0) throw new Error('An imported video has no length');
      return { url, duration: length };
    }),
    // What was written of it is of no use.
    catchError((error) => removeFile(url).pipe(mergeMap(() => throwError(() => error)))),
  );
}
