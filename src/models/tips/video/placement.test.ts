/*
 * Checks where pauses, texts and trimmed parts end up when they are opened, dropped or resized.
 * The cases build small videos from moving and still parts and compare times in milliseconds. The
 * start of an edited pause counts on the timeline without that pause, while the times of texts are
 * read from the finished video.
 */
import type { Tip } from '../tip';
import { createNewTip, createTipOverlay } from '../tipFactories';
import { getTipsWithCollapsedData } from './collapse';
import { getTipVideoOverlay, getTipVideoOverlays } from './overlays';
import { createText, getTipsWithPause, movePause, moveText, openPause, type Range, trimPart } from './placement';
import { getTipsTimeline } from './timelineParts';
import type { TipOverlay, TipTimelinePart } from './tipVideo';
import { withVideoMetaData } from './videoData';

const moving = (cid: string, startPos: number, endPos: number): TipTimelinePart => ({
  ...{ cid, startPos, endPos, assetId: 'film' },
  duration: endPos - startPos,
});
/**
 * Start and end are the same frame, so the length has to be given separately.
 */
const still = (cid: string, frame: number, duration: number) => ({ ...moving(cid, frame, frame), duration });
const text = (cid: string, startPos: number, endPos: number, linkedTimelinePart?: string) =>
  createTipOverlay({ cid, startPos, endPos, linkedTimelinePart, content: { value: cid, layoutModel: 'simple-top' } });
const video = (timeline: TipTimelinePart[], overlays: TipOverlay[] = []) =>
  withVideoMetaData(createNewTip(), { timeline, overlays });
const timesOf = (tip: Tip, cid: string) => {
  const { startPos, endPos } = getTipVideoOverlay(cid, tip) ?? {};
  return [startPos, endPos];
};

describe('a new pause', () => {
  test.each([
    [2400, 2000],
    [2500, 3000],
    [undefined, 0],
    [5700, 5700],
  ])('at the marker %p starts at %d', (marker, start) => {
    // The film starts at 1000, so a pause at 2000 holds frame 3000. A marker at 5700 rounds to
    // 6000 and is then held to the length of the video, which is why that pause starts off the
    // whole second.
    const { part, overlay, startPos } = openPause(video([moving('one', 1000, 6700)]), undefined, marker);
    expect([startPos, part.startPos, part.endPos]).toEqual([start, 1000 + start, 1000 + start]);
    expect(overlay).toMatchObject({ startPos: start, endPos: start + 3000, linkedTimelinePart: part.cid });
  });

  test('never starts inside another one, though its start is rounded', () => {
    // 5600 rounds to 6000, inside the pause from 5700 to 8700. Its start is 300 ms away and its
    // end 2700, so 5700 wins.
    const tip = video([moving('one', 0, 5700), still('held', 5700, 3000), moving('two', 5700, 9000)]);
    expect(openPause(tip, undefined, 5600).startPos).toBe(5700);
  });
});

describe('a pause of two seconds at 2000 ms', () => {
  const overlays = [text('its own', 2000, 4000, 'held'), text('on it', 2500, 3500), text('across', 1000, 5000)];
  const tip = video([moving('one', 0, 2000), still('held', 2000, 2000), moving('two', 2000, 8000)], overlays);
  const pause = openPause(tip, overlays[0]);

  test('confirmed as it was, leaves the video as it was', () => {
    expect(getTipsWithCollapsedData(getTipsWithPause(tip, pause))).toEqual(tip);
  });

  test('takes the texts on it along, and holds the frame of its new place', () => {
    // Without the pause the two parts run on from each other, so 6000 ms shows frame 6000.
    const moved = movePause(tip, pause, [6000, 9000]);
    expect(moved.part).toMatchObject({ startPos: 6000, endPos: 6000, duration: 3000 });

    const after = getTipsWithCollapsedData(getTipsWithPause(tip, moved));
    expect(getTipsTimeline(after)!.map((part) => [part.startPos, part.duration])).toEqual([
      [0, 6000],
      [6000, 3000],
      [6000, 2000],
    ]);
    // The text on the pause keeps its offset of 500 ms. The one across loses the 2000 ms that left
    // from under it.
    expect(['its own', 'on it', 'across'].map((cid) => timesOf(after, cid))).toEqual([
      [6000, 9000],
      [6500, 7500],
      [1000, 3000],
    ]);
  });

  test('made shorter, keeps its texts on it and under those that run across', () => {
    // The 600 ms round up to a whole second. A text of 1000 ms no longer fits at its offset of
    // 500, so it moves back to the start of the pause.
    const after = getTipsWithPause(tip, movePause(tip, pause, [2000, 2600]));
    expect(['its own', 'on it', 'across'].map((cid) => timesOf(after, cid))).toEqual([
      [2000, 3000],
      [2000, 3000],
      [1000, 4000],
    ]);
  });
});

// In the first row the pause runs from 6000 to 9000, and 7000 is nearer its start. In the third it
// ends at 8000, and 7000, exactly halfway, goes to the end. The last row is held to the end of the
// video at 15 000.
test.each<[duration: number, Range, Range]>([
  [3000, [7000, 9000], [6000, 8000]],
  [3000, [8000, 9000], [9000, 10_000]],
  [2000, [7000, 8000], [8000, 9000]],
  [3000, [20_000, 22_000], [15_000, 17_000]],
])('beside a pause of %d ms at 6000 ms, another one dropped at %j lands at %j', (duration, dropped, landed) => {
  const tip = video([moving('one', 0, 6000), still('held', 6000, duration), moving('two', 6000, 12_000)]);
  const { overlay } = movePause(tip, openPause(tip), dropped);
  expect([overlay.startPos, overlay.endPos]).toEqual(landed);
});

test('two pauses in a row with the same text stay two', () => {
  // The second `cid` is replaced afterwards so that both keep the value 'same'. Only the linked
  // parts tell them apart.
  const overlays = [text('same', 2000, 3000, 'a'), { ...text('same', 3000, 4000, 'b'), cid: 'other' }];
  const tip = video([moving('one', 0, 2000), still('a', 2000, 1000), still('b', 2000, 1000)], overlays);
  expect(getTipVideoOverlays(getTipsWithCollapsedData(tip))).toHaveLength(2);
});

// A text asks for 3000 ms and is cut at the end of the video, but starts at least 200 ms before
// it.
test.each([
  [4000, 10_000, [4000, 7000]],
  [4100, 5000, [4100, 5000]],
  [5000, 5000, [4800, 5000]],
])('a new text at %d ms of %d shows during %j', (marker, duration, times) => {
  const { startPos, endPos } = createText(video([moving('one', 0, duration)]), marker);
  expect([startPos, endPos]).toEqual(times);
});

test('neither a text nor a sequence reaches past its film', () => {
  const part = moving('one', 0, 5700);
  const tip = video([part]);
  expect(moveText(tip, text('late', 0, 1000), [5600, 5800])).toMatchObject({ startPos: 5500, endPos: 5700 });

  const film = { cid: 'film', type: 'video-generic', duration: 5700 };
  expect(trimPart(part, film, [1000, 6000])).toMatchObject({ startPos: 1000, endPos: 5700, duration: 4700 });
  // Cut to 5700, the range equals that of the part, which comes back as the same object.
  expect(trimPart(part, film, [0, 6000])).toBe(part);
});
