import { lastValueFrom } from 'rxjs';
import { createTipIconList } from '#/models/tips/tipFactories';
import type { PickedImage } from '#/platform/pictures/imagePicker';
import { getFilePathWithPrefix } from '#/platform/storage/filePaths';
import { fileSystem } from '#/platform/storage/fileSystem';
import { moveFileToFileDir } from '#/services/offline/fileOperations';
import type { Thunk } from '#/store/types';
import { editLocalTip } from './localActions';

/** `null` removes the cover. Fails when the picture cannot be kept. */
export const changeTipCover =
  (tipCid: string, image: Partial<PickedImage> | null): Thunk<Promise<void>> =>
  async (dispatch) => {
    const localUrl = image?.path && !image.url ? await keepFile(image.path, tipCid) : image?.path;
    const icons = localUrl || image?.url ? createTipIconList({ url: image?.url, localUrl }) : null;
    dispatch(editLocalTip(tipCid, (tip) => ({ ...tip, notion: { ...tip.notion, icons } })));
  };

/**
 * The system may empty the picker's folder before the file is uploaded. A browser has the picture itself in place of a
 * path, where the tip's name keeps its upload apart from that of the same picture in another tip.
 */
async function keepFile(path: string, tipCid: string) {
  return fileSystem.isAvailable
    ? getFilePathWithPrefix(await lastValueFrom(moveFileToFileDir(path)))
    : path.replace(';base64', `;tip=${tipCid};base64`);
}
