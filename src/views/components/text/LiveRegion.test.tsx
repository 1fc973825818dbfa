/*
 * Checks what a phone announces when live texts appear, change and are drawn again unchanged. Each
 * row draws the same piece for the states "lost" and "saved" and lists the announcements expected
 * after each.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Inert } from '#/platform/input/Inert';
import { said as saidSoFar } from '#test/said';
import { LiveRegion } from './LiveRegion';
import { Text } from './Text';

// Voices gather texts and speak in a `setTimeout`, so the tests run the timers by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Lets the waiting voices speak first, then takes what has been said since the last call.
 */
function said() {
  jest.runAllTimers();
  return saidSoFar();
}

/**
 * A text within a text: its parts must be joined into one sentence, "It is lost", and not be said
 * apart.
 */
const isSaved = (state: string) => (
  <>
    It is <Text>{state}</Text>
  </>
);

// Name, drawing, what is said at first, what is said after the change. In the region both texts
// come together and are joined by a line break; later only the changed one is repeated.
test.each<[string, (state: string) => ReactElement, string[], string[]]>([
  ['an alert', (state) => <Text role="alert">{isSaved(state)}</Text>, ['It is lost'], ['It is saved']],
  ['a live text', (state) => <Text aria-live="polite">{isSaved(state)}</Text>, [], ['It is saved']],
  [
    'a region',
    (state) => (
      <LiveRegion role="status">
        <Text>Your answer</Text>
        <Text>{isSaved(state)}</Text>
      </LiveRegion>
    ),
    ['Your answer\nIt is lost'],
    ['It is saved'],
  ],
  [
    'a region that is there from the start',
    (state) => <LiveRegion aria-live="polite">{state === 'saved' && <Text>Saved</Text>}</LiveRegion>,
    [],
    ['Saved'],
  ],
  [
    'a drawing',
    (state) => (
      <LiveRegion role="alert" aria-label={state}>
        <Text>!</Text>
      </LiveRegion>
    ),
    ['lost'],
    ['saved'],
  ],
  ['any other text', (state) => <Text>{state}</Text>, [], []],
  [
    'the same error of two fields once',
    (state) => (
      <>
        <Text role="status">{state}</Text>
        <Text role="status">{state}</Text>
      </>
    ),
    ['lost'],
    ['saved'],
  ],
  [
    'what is covered',
    (state) => (
      <Inert when>
        <Text role="alert">{state}</Text>
        <LiveRegion role="alert" aria-label={state} />
      </Inert>
    ),
    [],
    [],
  ],
])('a phone says %s', (_name, draw, atFirst, later) => {
  const { rerender } = render(draw('lost'));
  expect(said()).toEqual(atFirst);
  rerender(draw('saved'));
  expect(said()).toEqual(later);
  // The same state again: the words are unchanged, so a mere redraw must stay silent.
  rerender(draw('saved'));
  expect(said()).toEqual([]);
});
