import type { DiscussionComment } from '#/models/discussions/discussion';
import { stateWith } from '#test/creator/backOffice';
import type { CreatorLessons } from '../creatorLesson';
import { isTranslateEnabledOnMember, selectComments } from './lessonDiscussions';
import {
  filterLessonsAvailiableToCreateSession,
  filterLessonsWithFilters,
  getLessonsWithEditionOrTranslationRights,
  type LessonFilters,
} from './lessonFilters';

const LESSONS: CreatorLessons = [
  { _id: 'live', title: 'Fire drill', status: 'online', _creatorId: 'ann', _accessingTrackIds: ['safety'] },
  { _id: 'waiting', status: 'online', requireOwnerValidation: true, authors: ['ann'], categories: ['law'] },
  { _id: 'draft', title: 'Fire exits', status: 'draft', requireOwnerValidation: true, type: 'onsite' },
];

const ids = (records: readonly { _id: string }[]) => records.map(({ _id }) => _id).join(' ');

it.each<[LessonFilters, string]>([
  [{ textSearch: '', tracks: [] }, 'live waiting draft'],
  [{ tracks: ['none'] }, 'waiting draft'],
  [{ tracks: ['safety', 'none'], categories: ['none'] }, 'live draft'],
  [{ authors: ['ann'] }, 'live'],
  [{ status: ['online'] }, 'live'],
  [{ status: ['requireOwnerValidation'] }, 'waiting'],
  [{ textSearch: 'FIRE', status: ['draft', 'online'], types: ['onsite'] }, 'draft'],
])('%j keeps "%s"', (filters, kept) => {
  expect(ids(filterLessonsWithFilters(LESSONS, filters))).toBe(kept);
});

it('keeps the lessons that the rights reach', () => {
  const translator = { enabled: true, lessons: { translation: { own: true } } };
  const editor = { enabled: true, lessons: { all: true } };
  const host = { enabled: true, live: { edit: 'ownCapsules' } } as const;

  expect(ids(getLessonsWithEditionOrTranslationRights(LESSONS, translator, 'ann'))).toBe('live waiting');
  expect(ids(filterLessonsAvailiableToCreateSession(LESSONS, editor, host, 'ann'))).toBe('live waiting');
  expect(ids(filterLessonsAvailiableToCreateSession(LESSONS, translator, host, 'ann'))).toBe('');
});

describe('a discussion', () => {
  it('shows what was written, in the order of the writers’ clocks where they are known', () => {
    const post = { _userId: 'ann', type: 'comment' } as const;
    const comments: DiscussionComment[] = [
      { ...post, _id: 'online', creationDate: '2026-01-02' },
      { ...post, _id: 'vote', type: 'upvote' },
      { ...post, _id: 'offline', creationDate: '2026-01-03', clientCreationDate: Date.parse('2026-01-01') },
    ];
    expect(ids(selectComments({ _id: 'thread', _userId: 'ann', comments }))).toBe('offline online');
  });

  it('offers to translate only what is in another language', () => {
    const state = stateWith({ memberUserProfile: { profile: { locale: 'fr' } } });
    expect(['de', 'fr', undefined].map((lang) => isTranslateEnabledOnMember(state, { lang }))).toEqual([
      true,
      false,
      false,
    ]);
  });
});
