import { findFocusedRoute } from '@react-navigation/native';
import type { IChallenge } from '#/models/challenge/challenge';
import { type AnyNavigationState, getStateUntilRoute } from '../navigationState';
import type { LessonNavigationParams } from '../routes/routeParams';

// An address's query belongs to its deepest screen, but it is the lesson as a whole that is played alone, as a battle,
// in a challenge or live. So its mode goes down when an address is written, and up again when one is read.

type Mode = Omit<LessonNavigationParams, 'lessonId'>;
type Route = AnyNavigationState['routes'][number];

/** The state to write an address from. What the lesson's screens have copied of its parameters may be stale. */
export function withLessonModeInQuery<State extends AnyNavigationState>(state: State, lesson?: Route): State {
  const focused = state.routes[state.index ?? state.routes.length - 1];
  if (!focused) return state;
  const open = focused.name === 'Lesson' ? focused : lesson;
  const own = lesson ? { ...focused.params, lessonId: undefined } : focused.params;
  const params = open ? writeMode(own, open.params) : own;
  const written = { ...focused, params, state: focused.state && withLessonModeInQuery(focused.state, open) };
  return { ...state, routes: state.routes.map((route) => (route === focused ? written : route)) };
}

/** Completes a state that has just been parsed. Whatever is malformed is left out. */
export function liftLessonMode(state: Parameters<typeof findFocusedRoute>[0]) {
  const lesson = getStateUntilRoute(state, 'Lesson')?.routes.findLast(({ name }) => name === 'Lesson');
  if (lesson) Object.assign(lesson, { params: { ...lesson.params, ...readMode(findFocusedRoute(state)?.params) } });
}

function writeMode(params: object | undefined, lesson: Mode = {}) {
  const { selectedBattleId, soloMode, liveSessionId } = lesson;
  const challenge = lesson.challenge && `${lesson.challenge.start}-${lesson.challenge.duration}`;
  const all = { ...params, selectedBattleId, soloMode, liveSessionId, challenge };
  return Object.fromEntries(Object.entries(all).filter(([, value]) => value !== undefined));
}

const readMode = (query: { [Key in keyof Mode]?: unknown } = {}): Mode => ({
  selectedBattleId: readId(query.selectedBattleId),
  liveSessionId: readId(query.liveSessionId),
  soloMode: query.soloMode === 'standard' ? 'standard' : query.soloMode === 'true' || undefined,
  challenge: readChallenge(query.challenge),
});

const readId = (value: unknown) => (typeof value === 'string' && /^[\w-]+$/.test(value) ? value : undefined);

function readChallenge(value: unknown): IChallenge | undefined {
  const [, start, duration] = /^(\d{1,15})-([1-9]\d{0,8})$/.exec(String(value)) ?? [];
  const challenge = { start: Number(start), duration: Number(duration) };
  // An address may be older than the challenge that it was written in.
  return challenge.start + challenge.duration > Date.now() ? challenge : undefined;
}
