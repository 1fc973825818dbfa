/*
 * Seeds the training sessions, with dates counted from the moment they are built, so that some are
 * over, some are running and some are still to come. Four functions return drafts under short
 * keys; the table merges them, and `build` turns each into a full session. The key becomes the id,
 * so it must be unique across all four: in the merge, a later draft would replace an earlier one
 * with the same key.
 */
import type { LessonSession, SessionRegistration } from '#/models/sessions/lessonSession';
import type { LessonRegistrationStatus } from '#/models/sessions/sessionEnums';
import { byId, type Database, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { lessonIdOf } from './content/builders';
import { type Person, userIdOf, users } from './users';

/**
 * Names the presenter by key; `build` turns it into the lists of presenters and adds the id.
 */
type Draft = Omit<LessonSession, '_id' | 'presenters'> & { readonly presenter: Person };

export const sessionIdOf = (key: string) => seedId(`session:${key}`);

/**
 * Has to repeat the key used in `workshop()`, or the id would match no session.
 */
export const SESSION_IDS = { workshop: sessionIdOf('workshop') };

/**
 * The work has to wait until the module has loaded: `workshop`, `LYON` and `HOUR_MS` are constants
 * declared further down, and reading them earlier would throw.
 */
export const sessions = table((db) =>
  byId(
    Object.entries({ ...workshop(), ...firstAid(), ...coaching(), ...springRange(db) }).map(([key, draft]) =>
      build(db, key, draft),
    ),
  ),
);

const LYON = {
  onsite: true,
  location: { name: 'Lyon office', room: 'Rhône room, second floor. Ask for a badge at the front desk.' },
};
const NANTES = { onsite: true, location: { name: 'Nantes warehouse', room: 'Canteen' } };

const workshop = (): Record<string, Draft> => ({
  workshop: {
    _lessonId: lessonIdOf('complaints'),
    title: 'Workshop: turning a complaint around',
    code: 'lyon42',
    onsite: true,
    location: { name: 'Lyon office', room: 'Rhône' },
    ...onDay(7, 3),
    presenter: 'priya',
    registrations: registered(['hugo']),
    quota: { type: 'max', max: 12 },
  },
});

/** Without live play, and signed. */
function firstAid(): Record<string, Draft> {
  // Spread first in each entry, so that what follows replaces it: `NANTES` takes the place of the
  // Lyon location, and 'aid-past' has its own title.
  const course = {
    _lessonId: lessonIdOf('firstAid'),
    title: 'First aid',
    presenter: 'nora',
    isSignedSession: true,
    ...LYON,
  } as const;
  // 'aid-past' began seven hours ago and lasted three, hence an update four hours ago. 'aid-full'
  // has as many people as its quota of 3. 'aid-later' opens for registration in 20 days, 20 before
  // it takes place.
  return {
    'aid-past': {
      ...course,
      ...startedHoursAgo(7, 3),
      title: 'First aid: the theory',
      registrations: registered(['camille', 'hugo', 'ines']),
      statusData: { presenterScreen: 'signature', clientScreen: 'signature', updateTime: daysAgo(4 / 24) },
    },
    'aid-running': {
      ...course,
      ...startedHoursAgo(0.5, 4),
      registrations: registered(['camille', 'hugo', 'ines', 'mateo']),
    },
    'aid-open': {
      ...course,
      ...onDay(3, 4),
      registrations: registered(['kenji', 'sofia']),
      quota: { type: 'max', max: 6 },
    },
    'aid-full': {
      ...course,
      ...onDay(5, 4),
      ...NANTES,
      registrations: registered(['tomas', 'lea', 'yusuf']),
      quota: { type: 'max', max: 3 },
    },
    'aid-closed': {
      ...course,
      ...onDay(6, 4),
      registrations: registered(['omar', 'liam']),
      registrationsPeriod: { endDate: daysAgo(1) },
    },
    'aid-later': { ...course, ...onDay(40, 4), registrationsPeriod: { startDate: onDay(20, 0).startDate } },
  };
}

/** One date for each learner, which their manager has to agree to. */
function coaching(): Record<string, Draft> {
  // `quota` is spread again in 'coaching-crowded', which keeps the minimum of 2 and lowers the
  // maximum to its three learners.
  const course = {
    _lessonId: lessonIdOf('coaching'),
    title: 'Coaching a new colleague',
    presenter: 'amara',
    registrationGroupType: 'one-per-lesson',
    registrationConditions: [{ conditionType: 'manager-validation', conditionActivated: true }],
    quota: { type: 'min-max', min: 2, max: 8 },
    ...LYON,
  } as const;
  // 'coaching-rejected' joins two lists because `registered` gives everyone in a list the same
  // status. 'coaching-remote' must set `location` to undefined: left out, the Lyon office would
  // remain.
  return {
    'coaching-rejected': {
      ...course,
      ...onDay(8, 7),
      registrations: [...registered(['priya']), ...registered(['camille'], 'rejected')],
    },
    'coaching-crowded': {
      ...course,
      ...onDay(15, 7),
      registrations: registered(['kenji', 'omar', 'chloe']),
      quota: { ...course.quota, max: 3 },
    },
    'coaching-remote': {
      ...course,
      ...onDay(22, 7),
      onsite: false,
      location: undefined,
      externalClassRoomUrl: 'https://meet.dornel.example/coaching',
    },
  };
}

/** Played live. The demo learner presents the one that is on now. */
function springRange(db: Database): Record<string, Draft> {
  const course = { _lessonId: lessonIdOf('springRange'), hasLive: true, liveOptions: { playAllContents: true } };
  const played: Person[] = ['priya', 'camille', 'kenji', 'lea', 'omar'];
  // Rank and score follow the order of `played`: 36, 30, 24, 18 and 12. An eighth player would
  // fall below zero.
  const rankings = played.map((person, index) => {
    // A person missing from the table gives an empty id, with no name or points.
    const { _id: userId, userName, points } = users(db).get(userIdOf(person)) ?? {};
    return { userId: userId ?? '', userName, points, rank: index + 1, score: 36 - 6 * index };
  });
  return {
    'range-past': {
      ...course,
      ...onDay(-2, 1),
      title: 'The spring range: preview',
      presenter: 'amara',
      registrations: registered(played),
      statusData: {
        presenterScreen: 'finished',
        clientScreen: 'finished',
        progress: 100,
        updateTime: onDay(-2, 1).endDate,
      },
      resultData: { rankings },
    },
    'range-running': {
      ...course,
      ...startedHoursAgo(0.25, 8),
      ...LYON,
      title: 'The spring range: Lyon showroom',
      code: 'spring',
      presenter: 'camille',
      isSignedSession: true,
      registrations: registered(['hugo', 'ines']),
      quota: { type: 'max', max: 30 },
    },
    'range-coming': {
      ...course,
      ...onDay(2, 1),
      title: 'The spring range: questions from the shops',
      presenter: 'priya',
      registrations: registered(['camille', 'liam', 'sofia']),
    },
    'range-open': { ...course, ...onDay(9, 1), title: 'The spring range: for those who missed it', presenter: 'priya' },
  };
}

/**
 * The draft is spread last, so its values win over the defaults; the empty registrations remain
 * only where a draft has none, as in 'range-open'. The presenter is taken out first, because a
 * session knows presenters by id.
 */
function build(db: Database, key: string, { presenter, ...draft }: Draft): LessonSession {
  const [_id, _userId] = [sessionIdOf(key), userIdOf(presenter)];
  // A code such as 'lyon42' ends up twice: as an entry of `codes`, and as the `code` of the draft.
  return {
    _id,
    guid: _id.slice(-6),
    status: 'online',
    creationDate: daysAgo(5),
    codes: draft.code ? [{ type: 'access', value: draft.code }] : [],
    presenters: [_userId],
    presentersData: [{ _userId, alias: users(db).get(_userId)?.userName }],
    registrations: [],
    ...draft,
  };
}

const registered = (people: readonly Person[], status: LessonRegistrationStatus = 'confirmed'): SessionRegistration[] =>
  people.map((person) => ({ _userId: userIdOf(person), validations: { status } }));

const HOUR_MS = 60 * 60 * 1000;

/**
 * `start` is in milliseconds, and `hours` may be 0 when only the start date is wanted.
 */
const lasting = (start: number, hours: number) => ({
  startDate: new Date(start).toISOString(),
  endDate: new Date(start + hours * HOUR_MS).toISOString(),
});

/** At half past nine, so many days after the server's start. */
const onDay = (day: number, hours: number) => lasting(new Date(daysAgo(-day)).setHours(9, 30, 0, 0), hours);

/**
 * Takes fractions: half an hour ago, for four hours, ends in three and a half.
 */
const startedHoursAgo = (ago: number, hours: number) => lasting(Date.now() - ago * HOUR_MS, hours);
