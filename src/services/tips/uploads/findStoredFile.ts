import { getLocalFileUrlFromName } from '#/models/offline/localPaths';
import { fileSystem } from '#/platform/storage/fileSystem';

/** An update of the app may move the folder that a stored path names. */
export async function findStoredFile(path: string) {
  const isInPlace = !fileSystem.isAvailable || (await fileSystem.exists(path));
  return isInPlace ? path : getLocalFileUrlFromName(path);
}
