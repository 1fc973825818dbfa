import type { IntegrationType } from '#/models/launch/integrationTypes';
import { daysAgo } from '#dev-server/kit/time';
import { aLesson, byId, byLesson, fromServer, idOf, names, progressIn } from '#test/catalogueFixtures';
import { searchLessonByCode } from './accessCodes';
import { isLessonActivated, isLessonActivatedForLive, isLessonVisible, isLessonVisibleForLive } from './availability';
import type { LessonCondition } from './lesson';
import type { AvailabilityMode } from './lessonEnums';
import {
  getNotAchievedAvailableCompletionLessons,
  lessonNeedCodeActivation,
  lessonNeedCompletionActivation,
  lessonNeedLMSActivation,
  lessonNeedStartDateActivation,
  lessonNeedSuccessActivation,
} from './locks';

const after = (...lessons: string[]) => ({ completion: { capsules: lessons.map((name) => ({ _id: idOf(name) })) } });

const actives = byLesson(
  progressIn('passed', { achieved: 100, stats: { success: true } }),
  progressIn('failed', { achieved: 100 }),
  progressIn('imported', fromServer({ achieved: '100' })),
  progressIn('begun', { achieved: 99 }),
);

test.each<[AvailabilityMode | undefined, LessonCondition | undefined, IntegrationType | undefined, boolean]>([
  [undefined, undefined, undefined, true],
  ['lms', undefined, undefined, false],
  ['lms', undefined, 'sco-track', true],
  ['lms', undefined, 'web-capsule-locked', false],
  ['code', undefined, undefined, false],
  ['live', undefined, undefined, false],
  ['live', undefined, 'preview-standalone', true],
  ['completion', after(), undefined, true],
  ['completion', fromServer({ completion: null }), undefined, true],
  ['completion', after('failed', 'imported'), undefined, true],
  ['completion', after('passed', 'begun'), undefined, false],
  ['completion', after('never opened'), undefined, false],
  ['success', after('passed'), undefined, true],
  ['success', after('passed', 'failed'), undefined, false],
  ['date', undefined, undefined, true],
  ['date', { startDate: daysAgo(1) }, undefined, true],
  ['date', { startDate: daysAgo(-1) }, undefined, false],
  ['date', { startDate: 'soon' }, undefined, false],
  [fromServer('a mode of a later version'), undefined, undefined, false],
])('mode %s with condition %j, launched as %s: open is %s', (mode, condition, integrationType, isOpen) => {
  const hidden = aLesson('a', { visibilityMode: mode, visibilityCondition: condition });
  const locked = aLesson('a', { activationMode: mode, activationCondition: condition });

  expect(isLessonVisible(hidden, actives, integrationType)).toBe(isOpen);
  expect(isLessonActivated(locked, actives, integrationType)).toBe(isOpen);
  expect(isLessonActivated(hidden, actives, integrationType)).toBe(true);
  expect(isLessonVisible(locked, actives, integrationType)).toBe(true);
});

test('a live lesson opens in a live session, and a code lesson once it has been started', () => {
  const live = aLesson('live', { visibilityMode: 'live', activationMode: 'live' });
  expect(isLessonVisibleForLive(live, {}) && isLessonActivatedForLive(live, {})).toBe(true);
  expect(isLessonVisible(aLesson('begun', { visibilityMode: 'code' }), actives)).toBe(true);
});

test('a lesson waits for its date exactly as long as it is not activated', () => {
  const startDate = '2030-01-01T00:00:00.000Z';
  const dated = aLesson('a', { activationMode: 'date', activationCondition: { startDate } });

  expect(lessonNeedStartDateActivation(dated, Date.parse(startDate) - 1)).toBe(true);
  expect(lessonNeedStartDateActivation(dated, Date.parse(startDate))).toBe(false);
  expect(lessonNeedStartDateActivation(aLesson('no date', { activationMode: 'date' }))).toBe(false);
});

test('each lock names its own cause only', () => {
  const causes = (activationMode: AvailabilityMode) => {
    const lesson = aLesson('a', { activationMode, activationCondition: after('begun') });
    return [
      lessonNeedCompletionActivation(lesson, actives),
      lessonNeedSuccessActivation(lesson, actives),
      lessonNeedCodeActivation(lesson),
      lessonNeedLMSActivation(lesson, undefined),
    ];
  };
  const modes = ['completion', 'success', 'code', 'lms'] as const;
  expect(modes.map(causes)).toEqual(modes.map((mode) => modes.map((cause) => cause === mode)));
});

test('the prerequisites still to do come in the order of the condition', () => {
  const lessons = byId(aLesson('a'), aLesson('b'), aLesson('done', { lessonAchieved: true }));
  const locked = aLesson('locked', { activationCondition: after('b', 'unknown', 'done', 'a') });
  expect(names(getNotAchievedAvailableCompletionLessons(lessons, locked))).toEqual(['b', 'a']);
});

test('a code finds the lesson that waits for it, but none that is hidden for another reason', () => {
  const barcodes = [{ barCodeType: 'qr', value: 'AB12' }, {}] as const;
  const lessons = [
    aLesson('lms', { barcodes, visibilityMode: 'lms' }),
    aLesson('code', { barcodes, visibilityMode: 'code' }),
  ];

  expect(searchLessonByCode(lessons, 'AB12', {})?.title).toBe('code');
  expect(searchLessonByCode(lessons, 'ab12', {})).toBeUndefined();
  expect(searchLessonByCode(lessons, undefined, {})).toBeUndefined();
});
