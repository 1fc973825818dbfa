import type { IntegrationType } from '#/models/launch/integrationTypes';
import {
  aLesson,
  aTrack,
  byId,
  holding,
  idsOf,
  progressIn,
  type StateChanges,
  stateWith,
} from '#test/catalogueFixtures';
import { getIntroductionGate } from './introductionGate';

const intro = aTrack('Intro', { trackType: 'introduction-compulsory' });
const LESSONS = [aLesson('first', { _accessingTrackIds: idsOf('Intro') }), aLesson('other')];
const TRACKS = { tracks: { tracks: byId(intro) } };
const NEWCOMER = { ...TRACKS, ...holding(LESSONS) };
const launchedAs = (integrationType: IntegrationType) => ({
  appParams: { parameters: { urlLaunchParams: { integrationType } } },
});

test.each<[string, StateChanges, unknown]>([
  ['nothing has come yet', {}, 'loading'],
  ['there are no tracks, and the lessons are on their way', { tracks: { hasFetchTracks: true } }, 'open'],
  [
    'there are tracks, and the lessons are on their way',
    { tracks: { ...TRACKS.tracks, hasFetchTracks: true } },
    'loading',
  ],
  [
    'the lessons have failed',
    { tracks: { ...TRACKS.tracks, hasFetchTracks: true }, lessonsPrivate: { hasFetchLessons: true } },
    'open',
  ],
  ['a newcomer is restored without a network', NEWCOMER, intro],
  ['the introduction is under way', { ...TRACKS, ...holding(LESSONS, [progressIn('first')]) }, intro],
  ['the introduction is done', { ...TRACKS, ...holding(LESSONS, [progressIn('first', { achieved: 100 })]) }, 'open'],
  ['another lesson was started', { ...TRACKS, ...holding(LESSONS, [progressIn('other')]) }, 'open'],
  [
    'the first of two introductions has no lesson',
    { ...NEWCOMER, tracks: { tracks: byId(aTrack('Empty', { trackType: 'introduction-compulsory' }), intro) } },
    'open',
  ],
  ['an LMS launches the whole app', { ...NEWCOMER, ...launchedAs('lms') }, intro],
  ['an LMS launches one lesson', { ...NEWCOMER, ...launchedAs('sco-lesson') }, 'open'],
])('when %s', (_, changes, expected) => {
  expect(getIntroductionGate(stateWith(changes))).toBe(expected);
});
