import { from, lastValueFrom, type Observable } from 'rxjs';
import { createClientId } from '#/models/ids';
import { VIDEO_PREVIEW_SIZE } from '#/models/tips/editing/tipsEditorConstants';
import type { TipAsset, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { fileSystem } from '#/platform/storage/fileSystem';
import { getStoredFile } from './assetFiles';
import { generateFrame } from './toolCommands';

/**
 * Cuts a still out of the first part, and starts at once. Where there is no picture it looks further back. Yields the
 * still's path, or nothing.
 */
export const generateTipsCoverImageFromTimelineAndAssets = (
  timeline: readonly TipTimelinePart[],
  assets: readonly TipAsset[],
): Observable<string | undefined> => from(findCover(timeline, assets));

const STEPS_BACK = [0, 1, 2, 3, 4];

const RUNS_PER_STEP = 3;

async function findCover([part]: readonly TipTimelinePart[], assets: readonly TipAsset[]) {
  const asset = assets.find(({ cid }) => cid === part?.assetId);
  const input = asset && getStoredFile(asset);
  if (!part || !input) return undefined;

  const position = part.endPos >= part.startPos + 1000 ? part.startPos + 1000 : part.startPos;
  let seconds = Math.round(position / 1000);
  for (const step of STEPS_BACK) {
    seconds = Math.max(seconds - step, 0);
    const cover = await tryFrame(input, seconds * 1000);
    if (cover) return cover;
  }
  return undefined;
}

async function tryFrame(input: string, time: number) {
  const output = `${fileSystem.documentFolder}/${createClientId()}.jpg`;
  for (let run = 0; run < RUNS_PER_STEP; run++) {
    try {
      return await lastValueFrom(generateFrame({ input, output, time, size: VIDEO_PREVIEW_SIZE, quality: 15 }));
    } catch {
      // The encoder may be busy: it gets another chance.
    }
  }
  return undefined;
}
