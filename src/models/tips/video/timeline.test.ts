/*
 * Checks the arithmetic of the timeline: finding the part at a position, inserting, removing and
 * trimming parts, joining cut pieces and handing out colours. The cases build a video from a few
 * parts and texts, run one or more edits on it and compare plain lists of times. Parts carry asset
 * times in `startPos` and `endPos`, whereas texts and positions count in output time, so an edit
 * to one part also shifts the texts behind it.
 */
import type { Tip } from '../tip';
import { createNewTip } from '../tipFactories';
import { TIPS_TIMELINE_COLORS } from '../tipsEnums';
import { getTipsWithCollapsedData } from './collapse';
import { getTipsFrameList } from './frames';
import { getTipVideoOverlays } from './overlays';
import { getTipsWithAssociatedColorInTimeline } from './partColors';
import {
  createTimelinePausedPartFromPos,
  getAssetIndexAtPos,
  getAssetPositionAtPos,
  getPausedTimelinePartAtPos,
  getTimeBeforeAssetAtPos,
  getTipsTimelinePartAtDuration,
} from './positions';
import {
  getTipsWithEditedTimelinePart,
  getTipsWithoutTimelinePart,
  getTipsWithTimelinePartsInsertedAtPos,
} from './timelineEdits';
import { getTipsTimeline } from './timelineParts';
import type { TipOverlay, TipTimelinePart } from './tipVideo';
import { withVideoMetaData } from './videoData';

const moving = (cid: string, startPos: number, endPos: number, assetId = 'a'): TipTimelinePart => ({
  cid,
  assetId,
  startPos,
  endPos,
  duration: endPos - startPos,
});
const pause = (cid: string, frame: number, duration: number) => ({ ...moving(cid, frame, frame), duration });
/**
 * The `cid` comes from the start, so texts in one video need different starts to be told apart.
 */
const text = (startPos: number, endPos: number, linkedTimelinePart?: string): TipOverlay => ({
  cid: `text-${startPos}`,
  startPos,
  endPos,
  content: { value: 'Hello', layoutModel: 'simple-top' },
  linkedTimelinePart,
});
const video = (timeline: TipTimelinePart[], overlays: TipOverlay[] = []) =>
  withVideoMetaData(createNewTip(), { timeline, overlays });
const partsOf = (tip: Tip) => getTipsTimeline(tip)!.map((part) => [part.startPos, part.endPos, part.duration]);
const textsOf = (tip: Tip) => getTipVideoOverlays(tip).map((overlay) => [overlay.startPos, overlay.endPos]);

describe('positions', () => {
  const still = pause('still', 4000, 3000);
  const tip = video([moving('first', 2000, 4000), still, moving('last', 4000, 7000)]);

  // The parts begin at 0, 2000 and 5000 ms. At 500 the first one, which starts at frame 2000,
  // shows 2500. A border such as 2000 belongs to the later part, but the very end, 8000, still
  // belongs to the last.
  test.each([
    { pos: 500, index: 0, before: 0, frame: 2500 },
    { pos: 2000, index: 1, before: 2000, frame: 4000 },
    { pos: 4999, index: 1, before: 2000, frame: 4000 },
    { pos: 8000, index: 2, before: 5000, frame: 7000 },
  ])('$pos ms is in part $index', ({ pos, index, before, frame }) => {
    expect(getAssetIndexAtPos(tip, pos)).toBe(index);
    expect(getTimeBeforeAssetAtPos(tip, pos)).toBe(before);
    expect(getAssetPositionAtPos(tip, pos)).toBe(frame);
  });

  test('beyond the end, the player starts over and the editor stays on the last part', () => {
    // Index 0 with a start of 8000 makes 9000 count as one second into the first part.
    expect([getAssetIndexAtPos(tip, 9000), getTimeBeforeAssetAtPos(tip, 9000)]).toEqual([0, 8000]);
    expect(getTipsTimelinePartAtDuration(tip, 9000)?.cid).toBe('last');
    expect(getAssetIndexAtPos(video([]), 0)).toBeUndefined();
  });

  test('a pause is found where it would be without the part being edited', () => {
    // Parts are left out by `cid`, so an equal copy will do. Without the first one, the pause runs
    // from 0 to 3000.
    expect(getPausedTimelinePartAtPos(tip, 500, moving('first', 2000, 4000))).toBe(still);
    expect(getPausedTimelinePartAtPos(tip, 2500, still)).toBeUndefined();
  });

  test('a pause repeats its frame, and a started second has none', () => {
    const frames = { a: ['0', '1', '2', '3', '4', '5', '6'] };
    // The first part lasts 3500 ms and gives pictures 2, 3 and 4; the pause gives picture 1 twice.
    expect(getTipsFrameList(frames, video([moving('x', 2000, 5500), pause('y', 1000, 2000)])).join('')).toBe('23411');
  });
});

describe('inserting', () => {
  const added = [moving('new', 0, 3000, 'b')];

  test.each([
    ['at the start', 0, ['new', 'one', 'two']],
    ['between two parts', 5000, ['one', 'new', 'two']],
    ['at the end', 6000, ['one', 'two', 'new']],
  ])('%s cuts nothing', (_, pos, order) => {
    const tip = getTipsWithTimelinePartsInsertedAtPos(
      video([moving('one', 0, 5000), moving('two', 0, 1000)]),
      added,
      pos,
    );
    expect(getTipsTimeline(tip)!.map(({ cid }) => cid)).toEqual(order);
  });

  test('inside a part cuts it and the text over it, and moves later texts', () => {
    // 4000 ms into this part is asset time 6000, where it is cut. The text from 3000 to 6000 stops
    // at 4000, and its rest resumes at 7000, after the 3000 ms that were added.
    const before = video([moving('one', 2000, 9000)], [text(0, 4000), text(3000, 6000), text(5000, 6000)]);
    const tip = getTipsWithTimelinePartsInsertedAtPos(before, added, 4000);

    expect(partsOf(tip)).toEqual([
      [2000, 6000, 4000],
      [0, 3000, 3000],
      [6000, 9000, 3000],
    ]);
    expect(textsOf(tip)).toEqual([
      [0, 4000],
      [3000, 4000],
      [7000, 9000],
      [8000, 9000],
    ]);
    // A text is looked up and replaced by its `cid`, so the half that is cut off needs one of its
    // own.
    expect(new Set(getTipVideoOverlays(tip).map(({ cid }) => cid)).size).toBe(4);
  });

  test('inside a pause leaves each half with a text of its own', () => {
    const tip = getTipsWithTimelinePartsInsertedAtPos(
      video([pause('still', 700, 3000)], [text(0, 3000, 'still')]),
      added,
      1000,
    );
    const [first, , second] = getTipsTimeline(tip)!;

    // The 3000 ms fall into 1000 and 2000 at the same frame, as a pause has no span to divide.
    expect([first, second]).toMatchObject([pause('still', 700, 1000), { startPos: 700, endPos: 700, duration: 2000 }]);
    expect(getTipVideoOverlays(tip).map((overlay) => overlay.linkedTimelinePart)).toEqual(['still', second!.cid]);
  });

  test('a pause that is added and removed again leaves the video as it was', () => {
    const before = video([moving('one', 2000, 9000)], [text(3000, 6000)]);
    const still = createTimelinePausedPartFromPos(before, 2000, 4000);
    const paused = getTipsWithTimelinePartsInsertedAtPos(before, [still], 4000);

    expect(still).toMatchObject({ assetId: 'a', startPos: 6000, endPos: 6000 });
    // Collapsing joins the film cut at 6000 and the text cut at 4000. Equality covers the `cid`
    // too, so the first halves have to keep theirs.
    expect(getTipsWithCollapsedData(getTipsWithoutTimelinePart(paused, still))).toEqual(before);
  });
});

describe('the part from 4000 to 7000 ms', () => {
  const middle = moving('middle', 1000, 4000, 'b');
  const withText = ([start, end]: number[]) =>
    video([moving('one', 0, 4000), middle, moving('three', 4000, 8000)], [text(start!, end!)]);

  // The stretch over the removed 3000 ms is cut out of a text, and what follows moves up: an end
  // at 9000 becomes 6000. A text wholly over the part goes with it.
  test.each([
    [[1000, 4000], [[1000, 4000]]],
    [[2000, 7000], [[2000, 4000]]],
    [[2000, 9000], [[2000, 6000]]],
    [[4000, 7000], []],
    [[4000, 9000], [[4000, 6000]]],
    [[8000, 9000], [[5000, 6000]]],
  ])('removed, turns a text at %j into %j', (before, after) => {
    expect(textsOf(getTipsWithoutTimelinePart(withText(before), middle))).toEqual(after);
  });

  // Trimming the front to 2000 takes out output time 4000 to 5000, and trimming the end to 3000
  // takes out 6000 to 7000. In the last row the part grows from 3000 to 5000 ms, so a later text
  // moves by 2000.
  test.each([
    [[2000, 4000], [4000, 5000], []],
    [[2000, 4000], [4500, 6000], [[4000, 5000]]],
    [[3000, 4000], [2000, 7000], [[2000, 5000]]],
    [[3000, 4000], [6500, 7000], [[4500, 5000]]],
    [[1000, 3000], [6000, 7000], []],
    [[1000, 3000], [5000, 6500], [[5000, 6000]]],
    [[1000, 3000], [3000, 9000], [[3000, 8000]]],
    [[0, 5000], [8000, 9000], [[10_000, 11_000]]],
  ])('trimmed to %j, turns a text at %j into %j', ([start, end], before, after) => {
    expect(textsOf(getTipsWithEditedTimelinePart(withText(before), moving('middle', start!, end!, 'b')))).toEqual(
      after,
    );
  });
});

test('parts of different assets, and pauses with a text, are never joined', () => {
  // `one` and `two` meet at 2000 but differ in asset. `three` and `four` hold the same frame of
  // one asset, so only their texts keep them apart.
  const parts = [
    moving('one', 0, 2000),
    moving('two', 2000, 5000, 'b'),
    pause('three', 0, 1000),
    pause('four', 0, 1000),
  ];
  const tip = video(parts, [text(5000, 6000, 'three'), { ...text(6000, 7000, 'four'), content: { value: 'Other' } }]);
  expect(getTipsWithCollapsedData(tip)).toEqual(tip);
});

test('no colour is given twice, nor to a pause with a text', () => {
  // Part 5 already has the first colour, so part 1 gets the second. Part 0 has a text and stays
  // without. The test counts on 12 different colours: parts 1 to 12 use them up, and none is left
  // for part 13.
  const parts = Array.from({ length: 14 }, (_, index) => moving(`part-${index}`, 0, 1000));
  parts[5] = { ...parts[5]!, editColor: TIPS_TIMELINE_COLORS[0] };
  const tip = getTipsWithAssociatedColorInTimeline(video(parts, [text(0, 1000, 'part-0')]));
  const colors = getTipsTimeline(tip)!.map((part) => part.editColor);

  expect([colors[0], colors[1], colors[13]]).toEqual([undefined, TIPS_TIMELINE_COLORS[1], undefined]);
  expect(new Set(colors.slice(1, 13))).toEqual(new Set(TIPS_TIMELINE_COLORS));
});
