/*
 * Checks when a live session can be created for a lesson: first a setting in which it can, then
 * settings that each break one condition. The helper canCreate puts the chapters in the store and
 * turns both live options on, and a case overrides what it is about.
 */
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { aLesson, idOf, type StateChanges, stateWith } from '#test/catalogueFixtures';
import { continueWith, withDesign } from '#test/stateAfter';
import { canCreateLiveSessionOnCapsule } from './liveCreation';

type Case = { lesson?: Partial<Lesson>; design?: Partial<Design>; state?: StateChanges };

function canCreate({ lesson, design, state }: Case) {
  // The lesson's chapters are stored under its id and not given to the lesson itself, so they have
  // to be looked up.
  const stored = stateWith({
    lessonsChapters: { chapters: { [idOf('lesson')]: [{ _id: idOf('chapter') }] } },
    ...state,
  });
  const switches = withDesign({ isLiveModuleEnabled: true, liveCreationInAppEnabled: true, ...design });
  return canCreateLiveSessionOnCapsule(continueWith(stored, switches), aLesson('lesson', lesson));
}

test("a list's lesson, which carries no chapters, can be played live", () => {
  expect(canCreate({})).toBe(true);
});

// The case without chapters gives the lesson another id, under which the store holds none.
test.each<[string, Case]>([
  ['without the module', { design: { isLiveModuleEnabled: false } }],
  ['outside the groups that may', { design: { liveCreationInAppGroupRestrictions: [idOf('trainers')] } }],
  ['when its author forbids it', { lesson: { disableLiveCreationInApp: true } }],
  ['without chapters', { lesson: { _id: idOf('empty') } }],
  ['while it is locked', { lesson: { activationMode: 'code' } }],
  ['when it has sessions of its own', { lesson: { registrationMode: 'session' } }],
])('not %s', (_, setting) => {
  expect(canCreate(setting)).toBe(false);
});
