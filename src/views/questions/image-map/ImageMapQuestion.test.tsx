/*
 * Plays image-map questions through the rendered screen and checks what they report. The tests set
 * the canvas size, the image's load events and the touches by hand, since none of them happens by
 * itself here. With a canvas of 100, a tap's coordinates read as percentages of the picture, like
 * the arguments of the zones. The modes differ in when they report: at the end, at every step, or
 * on leaving.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { zoneAt } from '#dev-server/seed/content/questionBuilders';
import { showQuestion } from '#test/showQuestion';

/**
 * Right of and below every zone, so it can only be a miss.
 */
const MISS = [95, 95] as const;
/**
 * OVERLAP lies in two zones at once: Bulb spans 40 to 60 across and Plug 50 to 80. The others lie
 * in one zone each.
 */
const [SHADE, BULB, OVERLAP, PLUG, BASE] = [
  [10, 10],
  [45, 10],
  [55, 10],
  [70, 10],
  [10, 60],
] as const;

/**
 * Two zones to place (values 0 and 1), one wrong zone (value 2) and one to name. Plug comes first
 * in the list although it is not good, and it overlaps Bulb.
 */
const question = {
  type: 'image-map',
  icons: [{ type: 'site', url: '/map.png' }],
  allowedAttempt: 3,
  choices: [
    { value: 2, name: 'Plug', position: zoneAt(50, 0, 30, 20) },
    { value: 0, name: 'Shade', good: true, position: zoneAt(0, 0, 20, 20) },
    { value: 1, label: 'Bulb', good: true, position: zoneAt(40, 0, 20, 20) },
  ],
  freeText: { acceptedAnswers: [{ _id: 'base', value: 'base', position: zoneAt(0, 50, 20, 20) }] },
} as const;

/**
 * The canvas takes the smaller side, so a height of 999 leaves the width to decide.
 */
const layOut = (side: number) =>
  fireEvent(screen.getByTestId('image-map-area'), 'layout', { nativeEvent: { layout: { width: side, height: 999 } } });

/**
 * Read afresh at each call, as the handlers change with every render and a retry mounts a new
 * image.
 */
const picture = () => screen.UNSAFE_getByType(Image).props;

/** On a canvas of 100, with its picture loaded. */
function play(...args: Parameters<typeof showQuestion>) {
  const shown = showQuestion(...args);
  layOut(100);
  act(() => picture().onLoad({ source: {} }));
  // Longer than the 325 ms fade of the veil, before which no tap is taken.
  act(() => jest.advanceTimersByTime(400));
  return shown;
}

function tap(...places: (readonly [number, number])[]) {
  for (const [x, y] of places) {
    // Looked up again for each tap: the handlers hold the marks of their own render, and old ones
    // would forget the previous pin.
    const { props } = screen.getByRole('button', { name: /^Picture to search/ });
    const event = { nativeEvent: { pageX: x, pageY: y, locationX: x, locationY: y }, preventDefault() {} };
    // A surface that refuses the touch gets no grant or release, as on a device. This is how taps
    // on a disabled canvas come to nothing.
    if (!props.onStartShouldSetResponder()) continue;
    act(() => props.onResponderGrant(event));
    act(() => props.onResponderRelease(event));
  }
}

/**
 * Needs a zone that can still be opened: outside neutral mode, a right name would keep the field
 * from showing.
 */
function nameBase(text: string) {
  tap(BASE);
  fireEvent.changeText(screen.getByLabelText('Answer value'), text);
  fireEvent.press(screen.getByRole('button', { name: 'Validate' }));
}

// The fade and the labels run on timers, which the tests move forward themselves.
beforeEach(() => jest.useFakeTimers());

test('gives its answer once all is found, at whatever cost; a zone costs once', () => {
  const { reported, onReport } = play(question);
  // Five taps cost a single life of the three, as repeated taps on a zone are free.
  tap(OVERLAP, OVERLAP, PLUG, BULB, SHADE);
  expect(screen.getByText('Remaining lives (2)')).toBeOnTheScreen();
  expect(screen.getByText('Bulb')).toBeOnTheScreen();
  nameBase('arm');
  expect(screen.getByText('Remaining life (1)')).toBeOnTheScreen();
  expect(reported()).toEqual([]);

  nameBase('Base');
  tap(MISS);
  screen.unmount();
  // The wrong name stays in the answer next to the right one. The late miss adds nothing, and
  // leaving does not report a second time.
  expect(reported()).toEqual([[1, 0, 'arm', 'Base']]);
  expect(onReport.mock.calls[0][0].at(-1).position).toEqual(zoneAt(0, 50, 20, 20));
});

test('without attempts of its own, ends at the first miss', () => {
  const { onReport } = play({ ...question, allowedAttempt: 0 });
  tap(MISS, SHADE);
  // An allowance of 0 still gives one life. The miss uses it up and ends the question, so the tap
  // on SHADE that follows is not in the report.
  expect(onReport.mock.calls).toEqual([[[{ value: 9999, position: { left: 95, top: 95 } }], { withValidation: true }]]);
  expect(screen.getByText('Remaining life (0)')).toBeOnTheScreen();
});

test('takes no tap before its picture is there, and can be skipped when that fails', () => {
  // With a single life, a tap taken too early would end the question and show up in the reports.
  const { reported } = showQuestion({ ...question, allowedAttempt: 1 });
  layOut(100);
  tap(MISS);
  act(() => picture().onError());
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  act(() => picture().onError());
  fireEvent.press(screen.getByRole('button', { name: 'Skip this question' }));
  // Only the skip is reported, as -1: neither the early tap nor the two failures left anything.
  expect(reported()).toEqual([[-1]]);
});

test('in an evaluation every step is kept, the oldest pin makes room, and a name counts as it is being typed', () => {
  const { reported } = play(question, { isEvaluation: true });
  tap(MISS, SHADE, PLUG, BASE);
  for (const name of ['base', '', 'arm']) fireEvent.changeText(screen.getByLabelText('Answer value'), name);
  screen.unmount();
  // There are two good zones, so a third pin pushes out the oldest: 9999 and 0 become 0 and 2.
  // Clearing the name takes it out of the answer, which is why [0, 2] comes back.
  expect(reported()).toEqual([[9999], [9999, 0], [0, 2], [0, 2, 'base'], [0, 2], [0, 2, 'arm']]);
});

test.each([
  ['what was placed', [SHADE], [[0]]],
  ['nothing when nothing was', [], []],
])('leaving a live question sends %s', (_, taps, reports) => {
  const { reported } = play(question, { isLive: true });
  tap(...taps);
  // Neither the lives nor a zone's name may show here, as they would tell whether the tap was
  // right.
  expect(screen.queryByText(/Remaining|Shade/)).toBeNull();
  screen.unmount();
  expect(reported()).toEqual(reports);
});

test('a recorded pin stands on its zone at any size, and is not reported again', () => {
  // Recorded positions are in thousandths of the side: the middle of this zone is at 500 across
  // and 100 down, so at 100 and 20 on a canvas of 200. The pin is shifted by 22.5 to be centred
  // there.
  const results = [{ type: 'choice-ref', value: 1, position: { left: 400, top: 0, width: 200, height: 200 } }] as const;
  const { reported } = play(question, {
    isEvaluation: true,
    questionIsAnswered: true,
    answer: { _questionId: 'question', results },
  });
  layOut(200);
  expect(StyleSheet.flatten(screen.getByLabelText('Pin').props.style)).toMatchObject({
    left: 100 - 22.5,
    top: 20 - 22.5,
  });
  screen.unmount();
  expect(reported()).toEqual([]);
});
