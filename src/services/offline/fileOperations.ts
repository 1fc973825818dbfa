import { catchError, defer, EMPTY, from, mergeMap, type Observable, toArray } from 'rxjs';
import { getFilePathWithoutPrefix, getPathFileName } from '#/platform/storage/filePaths';
import { fileSystem } from '#/platform/storage/fileSystem';

export const checkIfFileExist = (path: string): Observable<boolean> => defer(() => fileSystem.exists(path));

export const deleteFileOrFolder = (path: string): Observable<void> => defer(() => fileSystem.delete(path));

/** Yields the path once nothing is there any more, also when nothing was. In a browser it yields null. */
export const removeFile = (path: string): Observable<string | null> =>
  defer(async () => {
    if (!fileSystem.isAvailable) return null;
    if (await fileSystem.exists(path)) await fileSystem.delete(path);
    return path;
  });

/** Yields once, the paths that are gone. One that cannot be deleted is left out, and fails nothing. */
export const removeFiles = (paths: readonly string[]): Observable<string[]> =>
  from(paths).pipe(
    mergeMap((path) => removeFile(path).pipe(catchError(() => EMPTY))),
    mergeMap((path) => (path === null ? [] : [path])),
    toArray(),
  );

/** Takes a file out of a folder that the system may empty, unless that was done before. Yields its new path. */
export const moveFileToFileDir = (path: string): Observable<string> =>
  defer(async () => {
    const source = getFilePathWithoutPrefix(path);
    const target = `${fileSystem.documentFolder}/${getPathFileName(source)}`;
    const isMoved = source === target || (!(await fileSystem.exists(source)) && (await fileSystem.exists(target)));
    if (!isMoved) await fileSystem.move(source, target);
    return target;
  });
