import { defer, lastValueFrom, type Observable, tap } from 'rxjs';
import { createClientId } from '#/models/ids';
import { getExtensionFromFirstBytes } from '#/models/offline/firstBytes';
import { OFFLINE_FOLDER } from '#/models/offline/localPaths';
import { getExtensionFromMimeType, isVagueType, namesAFormat } from '#/models/offline/mimeTypes';
import type { DownloadedFile, QueueEntry } from '#/models/offline/offlineFile';
import { type DownloadAnswer, fileSystem } from '#/platform/storage/fileSystem';
import { FETCH_FILE } from '#/store/ActionTypes';
import { resolve } from '#/store/requestActions';
import type { Thunk } from '#/store/types';
import { removeFiles } from './fileOperations';

type FileRequest = QueueEntry & {
  /** Is told how much has arrived, from 0 to 1. */
  readonly getProgress?: (fraction: number) => void;
};

/** The server has answered, but not with the file. With the code 404 there is no use in asking again. */
export class FileRefusal extends Error {
  constructor(
    readonly error: string,
    readonly code: number,
  ) {
    super(error);
  }
}

/** Fetches one address beside the queues, and records it as a priority file. A failure is the caller's to handle. */
export const fetchSingleFile =
  (request: Omit<FileRequest, 'priority'>): Thunk<Observable<DownloadedFile>> =>
  (dispatch) =>
    fetchFileWithoutDispatch({ ...request, priority: true }).pipe(
      tap((payload) => dispatch({ type: resolve(FETCH_FILE), payload })),
    );

/** Downloads one address into `OFFLINE_FOLDER`. A failure leaves nothing there. */
export const fetchFileWithoutDispatch = ({ getProgress, ...entry }: FileRequest): Observable<DownloadedFile> =>
  defer(async () => {
    const id = createClientId();
    const requestedName = toFileName(id, entry.fileExtension);
    try {
      const answer = await fileSystem.download(entry.fileUrl, toPath(requestedName), getProgress);
      const { fileExtension = entry.fileExtension, size } = await readAnswer(answer, requestedName, entry);
      const localFileName = toFileName(id, fileExtension);
      if (localFileName !== requestedName) await fileSystem.move(toPath(requestedName), toPath(localFileName));
      return { ...entry, localFileName, fileExtension, size };
    } catch (error) {
      await discardDownloads([{ localFileName: requestedName }]);
      throw error;
    }
  });

export const isOnDisk = ({ localFileName }: DownloadedFile) => fileSystem.exists(toPath(localFileName));

/** Deletes copies that will get no record. It never fails. */
export const discardDownloads = (files: readonly Pick<DownloadedFile, 'localFileName'>[]) =>
  lastValueFrom(removeFiles(files.map(({ localFileName }) => toPath(localFileName))));

const ACCEPTED_EXTENSIONS = ['aac', 'wav', 'mp3', 'jpg', 'gif', 'png', 'zip', 'jpeg', 'mp4', 'm4a'];

const BYTES_PER_MEGABYTE = 1_000_000;

async function readAnswer(answer: DownloadAnswer | undefined, localFileName: string, entry: QueueEntry) {
  if (answer && isPassingTrouble(answer.status)) throw new FileRefusal('Unavailable', answer.status);
  if (!answer?.status || answer.status >= 300) throw new FileRefusal('Not found', 404);

  const type = getHeader(answer, 'content-type');
  const extension = isVagueType(type) ? await readFormat(localFileName, entry) : getExtensionFromMimeType(type);
  const fileExtension = extension === 'qt' ? 'mp4' : extension;
  if (fileExtension ? !ACCEPTED_EXTENSIONS.includes(fileExtension) : namesAFormat(type)) {
    throw new FileRefusal('File with acceptable extension not found', 404);
  }
  const bytes = Number.parseInt(getHeader(answer, 'content-length') ?? '', 10) || 0;
  return { fileExtension, size: bytes / BYTES_PER_MEGABYTE };
}

/** Only for an address that names a medium or a package, and only if the file is one. */
async function readFormat(localFileName: string, { fileExtension = '' }: QueueEntry) {
  const isWanted = ACCEPTED_EXTENSIONS.includes(fileExtension.toLowerCase());
  return (isWanted && getExtensionFromFirstBytes(await fileSystem.readStart(toPath(localFileName)))) || 'unknown';
}

const isPassingTrouble = (status: number) => status >= 500 || status === 408 || status === 429;

const getHeader = ({ headers }: DownloadAnswer, name: string) =>
  Object.entries(headers).find(([key]) => key.toLowerCase() === name)?.[1];

/** An extension may have been read off an address: it must not be able to name another folder. */
const toFileName = (id: string, extension = '') => (/^\w{1,10}$/.test(extension) ? `${id}.${extension}` : id);

const toPath = (localFileName: string) => `${OFFLINE_FOLDER}/${localFileName}`;
