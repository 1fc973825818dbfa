import type { IntegrationType } from '#/models/launch/integrationTypes';
import { aLesson, byId, byLesson, fromServer, idOf, names, progressIn } from '#test/catalogueFixtures';
import { isActivationCodeOf } from './accessCodes';
import type { Lesson } from './lesson';
import { getLessonLock, getRemainingPrerequisites, getStartActions } from './startPage';

const after = (...titles: string[]) => ({
  activationCondition: { completion: { capsules: titles.map((title) => ({ _id: idOf(title) })) } },
});
const at = (achieved: number, attemptNumber?: number) => ({
  lessonActive: progressIn('lesson', { achieved, attemptNumber }),
});
const battle = { playMode: 'battle' } as const;
const diagnostic = fromServer<Lesson>({
  chapters: [
    {
      _id: 'chapter',
      quizz: {
        type: 'diagnostic',
        diagnostic: { themes: [{ _id: 'theme' }] },
        questions: [{ _id: 'first', choices: [{ diagnosticInfos: [{ _themeId: 'theme' }] }] }],
      },
    },
  ],
});

test.each<[string, Partial<Lesson>, string[]]>([
  ['not begun', {}, ['start']],
  ['nearly done', at(99), ['continue']],
  ['done, without retries', at(100), ['review']],
  ['done, with an attempt left', { ...at(100, 2), maxRetry: 3 }, ['restart', 'review']],
  ['done, with no attempt left', { ...at(100, 3), maxRetry: 3 }, ['review']],
  ['done, with a diagnostic', { ...diagnostic, ...at(100), maxRetry: 3 }, ['restart', 'review', 'diagnostic']],
  ['a battle', battle, ['battle', 'start']],
  ['a battle that is done', { ...battle, ...at(100), maxRetry: 3 }, ['battle', 'restart']],
  ['locked by a code', { activationMode: 'code' }, ['scan']],
  ['opened by its code', { activationMode: 'code', ...at(0) }, ['continue']],
  ['begun, then locked', { activationMode: 'live', ...at(50) }, []],
])('the ways into a lesson: %s', (_, fields, actions) => {
  expect(getStartActions(aLesson('lesson', fields), {}, undefined, Date.now())).toEqual(actions);
});

test.each<[Partial<Lesson>, IntegrationType | undefined, string | undefined]>([
  [{ activationMode: 'completion', ...after('failed') }, undefined, undefined],
  [{ activationMode: 'success', ...after('failed') }, undefined, 'success'],
  [{ activationMode: 'lms' }, undefined, 'lms'],
  [{ activationMode: 'lms' }, 'preview', undefined],
  [{ activationMode: 'live' }, 'preview', 'live'],
  [fromServer({ activationMode: 'moon' }), undefined, 'unknown'],
  [fromServer({ activationMode: 'moon' }), 'preview', undefined],
])('the lock of %j in a launch of type %s is %s', (fields, integrationType, lock) => {
  const actives = byLesson(progressIn('failed', { achieved: 100 }));
  expect(getLessonLock(aLesson('lesson', fields), actives, integrationType, Date.now())).toBe(lock);
});

test('the prerequisites that are done drop out, and one that is out of reach leaves no list', () => {
  const available = byId(aLesson('done', { lessonAchieved: true }), aLesson('open'));
  const remainingOf = (...titles: string[]) =>
    names(getRemainingPrerequisites(available, aLesson('lesson', after(...titles)), false));

  expect(remainingOf('done', 'open')).toEqual(['open']);
  expect(remainingOf('open', 'private')).toBeUndefined();
});

test.each([
  ['lamp62', 'LAMP62', true],
  ['LAMP62', 'lamp62', true],
  ['KIT062', 'kıt062', true],
  ['LAMP62', 'LAMP63', false],
  ['LAMP6', 'LAMP6', false],
  ['LAMP62', undefined, false],
])('the code %s, given as %s: %s', (value, given, opens) => {
  expect(isActivationCodeOf(aLesson('lesson', { barcodes: [{ barCodeType: 'qr', value }] }), given)).toBe(opens);
});
