import { defer, finalize, lastValueFrom, Observable, retry, shareReplay } from 'rxjs';
import { getUnzippedFolderLocalPath } from '#/models/offline/localPaths';
import { getLocalPathFromState, getUnzipData } from '#/models/offline/selectors';
import type { Id } from '#/models/types';
import { fileSystem } from '#/platform/storage/fileSystem';
import type { RootState, Thunk } from '#/store/types';
import { fetchSingleFile } from './fetchFile';
import { removeFiles } from './fileOperations';
import { unzipFile } from './unzipFile';

type Package = { readonly url: string; readonly lessonId: Id; readonly chapterId: Id };

/** Each from 0 to 100. */
export type PackageProgress = { readonly downloadProgress: number; readonly unzipProgress: number };

const RETRIES = { count: 2, delay: 1000 };

const underWay = new Map<string, Observable<PackageProgress>>();

/**
 * Downloads and unpacks a SCORM package, as far as that is still to do: one that is there ends at once, without a
 * value. The work goes on when nobody listens any more, and a later call joins it.
 */
export const preparePackage =
  (scorm: Package): Thunk<Observable<PackageProgress>> =>
  (dispatch) => {
    const work =
      underWay.get(scorm.url) ??
      new Observable<PackageProgress>((subscriber) => {
        dispatch(prepare(scorm, (progress) => subscriber.next(progress))).then(
          () => subscriber.complete(),
          (error) => subscriber.error(error),
        );
      }).pipe(
        finalize(() => underWay.delete(scorm.url)),
        shareReplay(1),
      );
    underWay.set(scorm.url, work);
    return work;
  };

export function getPackageFolder(state: RootState, url: string) {
  const unzipData = getUnzipData(state, getLocalPathFromState(state, url) ?? '');
  return unzipData && getUnzippedFolderLocalPath(unzipData);
}

const prepare =
  ({ url, lessonId, chapterId }: Package, report: (progress: PackageProgress) => void): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The system may have emptied the cache since the package was unpacked.
    if (await exists(getPackageFolder(getState(), url))) return;
    const getZipPath = () => getLocalPathFromState(getState(), url) ?? '';
    const downloaded = (share: number) => report({ downloadProgress: Math.round(share * 100), unzipProgress: 0 });
    const unzipped = (share: number) => report({ downloadProgress: 100, unzipProgress: Math.round(share * 100) });

    const attempt = async () => {
      downloaded(0);
      if (!(await exists(getZipPath()))) {
        const file = { fileUrl: url, fileExtension: 'zip', ids: [], getProgress: downloaded };
        await lastValueFrom(dispatch(fetchSingleFile(file)));
      }
      unzipped(0);
      await lastValueFrom(
        dispatch(unzipFile({ zipLocalPath: getZipPath(), lessonId, chapterId, getProgress: unzipped })),
      );
      unzipped(1);
    };

    try {
      await lastValueFrom(defer(attempt).pipe(retry(RETRIES)));
    } catch (error) {
      // Or every later visit would fail on the same broken copy.
      if (getZipPath()) await lastValueFrom(removeFiles([getZipPath()]));
      throw error;
    }
  };

const exists = async (path: string | undefined) => Boolean(path) && fileSystem.exists(path ?? '');
