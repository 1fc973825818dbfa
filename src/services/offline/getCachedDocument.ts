import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { createClientId } from '#/models/ids';
import { DOCUMENTS_FOLDER } from '#/models/offline/localPaths';
import { fileSystem } from '#/platform/storage/fileSystem';

/** The path of the document's copy on the device. The first call for an address downloads it. */
export async function getCachedDocument(url: string): Promise<string> {
  const path = `${DOCUMENTS_FOLDER}/${await digestStringAsync(CryptoDigestAlgorithm.SHA256, url)}.pdf`;
  if (await fileSystem.exists(path)) return path;

  // Only a whole file gets the name by which it is found again.
  const draft = `${DOCUMENTS_FOLDER}/${createClientId()}.part`;
  try {
    const answer = await fileSystem.download(url, draft);
    if (answer?.status !== 200) throw new Error(`A document was refused with the status ${answer?.status}`);
    if (!(await fileSystem.exists(path))) await fileSystem.move(draft, path);
    return path;
  } finally {
    await fileSystem.delete(draft).catch(() => {});
  }
}
