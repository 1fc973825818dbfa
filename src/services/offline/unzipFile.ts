import { defer, lastValueFrom, type Observable, tap } from 'rxjs';
import { CACHE_DIR } from '#/models/offline/localPaths';
import type { Id } from '#/models/types';
import { captureException } from '#/platform/reporting/crashReports';
import { fileSystem } from '#/platform/storage/fileSystem';
import { FILE_UNZIPPED } from '#/store/ActionTypes';
import type { Thunk } from '#/store/types';
import { path } from '../request/path';
import { removeFile } from './fileOperations';

type Package = {
  readonly zipLocalPath: string;
  readonly lessonId: Id;
  readonly chapterId: Id;
  /** Is told how much is unpacked, from 0 to 1. */
  readonly getProgress?: (fraction: number) => void;
};

/** Unpacks a downloaded SCORM package under `CACHE_DIR`, records where its content is, and yields `zipLocalPath`. */
export const unzipFile =
  ({ zipLocalPath, lessonId, chapterId, getProgress }: Package): Thunk<Observable<string>> =>
  (dispatch) =>
    defer(async () => {
      const folder = path`/${lessonId}/${chapterId}`.encoded;
      if (!folder) throw new Error(`The ids "${lessonId}" and "${chapterId}" name no folder`);

      await unpack(zipLocalPath, CACHE_DIR + folder, undefined, getProgress).catch((error) => {
        captureException(error);
        // Older tools write the names of files in the code page of DOS.
        return unpack(zipLocalPath, CACHE_DIR + folder, 'CP437', getProgress);
      });
      dispatch({ type: FILE_UNZIPPED, zipPath: zipLocalPath, dir: await findContent(folder) });
      return zipLocalPath;
    }).pipe(tap({ error: captureException }));

/** What an earlier version of the package, or a failed attempt, has left in the folder goes first. */
async function unpack(...[archive, folder, ...options]: Parameters<typeof fileSystem.unzip>) {
  await lastValueFrom(removeFile(folder));
  await fileSystem.unzip(archive, folder, ...options);
}

/** Many archives wrap their content in one folder. */
async function findContent(folder: string) {
  const [first, ...others] = await fileSystem.list(CACHE_DIR + folder);
  return first?.isFolder && others.length === 0 ? `${folder}/${encodeURIComponent(first.name)}` : folder;
}
