/*
 * Describes one video as clips, a timeline that cuts them together, and texts laid over it. The
 * parts last 4000, 3000, 8000, 2000 and 5000, so the whole runs to 22,000, where the last text
 * ends. Texts count along that total, parts inside their own clip.
 */
import type { TipOverlay, TipTimelinePart, TipVideo } from '#/models/tips/video/tipVideo';

const film = (cid: string, duration: number) => ({
  cid,
  type: 'video-generic',
  url: `/media/tips/${cid}.webm`,
  duration,
});

/**
 * The length follows from the cut: 6000 to 14,000 lasts 8000.
 */
const sequence = (cid: string, assetId: string, startPos: number, endPos: number, editColor: string) => ({
  ...{ cid, assetId, startPos, endPos, editColor },
  duration: endPos - startPos,
});

/**
 * Holds one frame: start and end are equal, so the duration has to be given.
 */
const pause = (cid: string, assetId: string, frame: number, duration: number): TipTimelinePart => ({
  ...{ cid, assetId, duration },
  startPos: frame,
  endPos: frame,
});

type Model = NonNullable<TipOverlay['content']>['layoutModel'];

/**
 * The `cid` joins layout and start, as in 'full-shadow-4000', so two texts may not share both. A
 * linked text has to cover its pause: 'check' begins at 15,000, after the first three parts.
 */
const text = (startPos: number, endPos: number, layoutModel: Model, value: string, linkedTimelinePart?: string) => ({
  ...{ startPos, endPos, linkedTimelinePart },
  cid: `${layoutModel}-${startPos}`,
  content: { value, layoutModel },
});

/** Three sequences and two pauses, with texts in several layouts. */
export const REPAIR_VIDEO: TipVideo = {
  coverImageUrl: '/media/tips/shade.webp',
  videoMetaData: {
    assets: [film('unplug', 6000), film('shade', 20_000), film('bulb', 6000)],
    timeline: [
      sequence('plug', 'unplug', 0, 4000, 'rgb(15,120,229)'),
      pause('stop', 'unplug', 4000, 3000),
      sequence('change', 'shade', 6000, 14_000, 'rgb(201,175,25)'),
      pause('check', 'shade', 14_000, 2000),
      sequence('light', 'bulb', 1000, 6000, 'rgb(118,62,202)'),
    ],
    overlays: [
      text(0, 3000, 'simple-top', 'Pull the plug'),
      text(4000, 7000, 'full-shadow', 'Is it really off? Try the switch.', 'stop'),
      text(7400, 11_000, 'gradient-bottom', 'The ring turns by hand'),
      text(9000, 14_000, 'left-with-box', 'Any shade since 1962 fits'),
      text(15_000, 17_000, 'white-transparent-box', 'Does it sit straight?', 'check'),
      text(18_000, 22_000, 'surrounded-text', 'And there is light'),
    ],
  },
};
