import type { Discussion } from '#/models/discussions/discussion';
import { seedId } from '#dev-server/kit/ids';
import { activeLessons } from '#dev-server/seed/activeLessons';
import { badgeRules, wonBadges } from '#dev-server/seed/badges';
import { battles } from '#dev-server/seed/battles';
import { buildLesson, choiceQuestion } from '#dev-server/seed/content/builders';
import { discussions } from '#dev-server/seed/discussions';
import { lessons } from '#dev-server/seed/lessons';
import { type StoredTip, tips } from '#dev-server/seed/tips';
import { COLLEAGUE_IDS, DEMO_USER_ID, updateUser } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';

const COLLEAGUE_ID = COLLEAGUE_IDS[0]!;

const several = <T>(count: number, name: string, build: (name: string) => T) =>
  Array.from({ length: count }, (_, n) => build(`storm-${name}-${n}`));

const lesson = (name: string) =>
  buildLesson(name, { title: name, chapters: [{ quizz: { questions: [choiceQuestion('Ready?', ['No', '*Yes'])] } }] });

const tip = (cid: string): StoredTip => ({
  _id: seedId(cid),
  cid,
  _creatorId: COLLEAGUE_ID,
  tipsType: 'information',
  validationStatus: 'validated',
  notion: { name: cid, content: cid },
});

const thread = (name: string): Discussion => ({
  _id: name,
  _userId: COLLEAGUE_ID,
  _lessonId: FORUM._id,
  title: name,
  comments: several(12, name, (_id) => ({ _id, _userId: COLLEAGUE_ID, type: 'comment', body: _id })),
});

export const LESSONS = several(40, 'lesson', lesson);
export const TIPS = several(40, 'tip', tip);
export const BADGE_IDS = several(40, 'badge', seedId);
/** The lesson that all discussions are about. */
export const FORUM = lesson('storm-forum');
export const THREADS = several(4, 'thread', thread);

/** What the learner has seen and the server no longer has. It refuses for good whatever is made on these. */
export const WITHDRAWN = {
  lesson: lesson('storm-withdrawn-lesson'),
  tip: tip('storm-withdrawn-tip'),
  thread: thread('storm-withdrawn-thread'),
  badgeId: seedId('storm-withdrawn-badge'),
};

export function buildWorld({ db }: DevServer) {
  // Seeded now, or these tables would hold play on the lessons below.
  activeLessons(db);
  battles(db);

  const _badgeId = [...badgeRules(db).keys()][0]!;
  updateUser(db, DEMO_USER_ID, { acceptedTosVersions: [] });
  for (const row of [...LESSONS, FORUM]) lessons(db).set(row._id, row);
  for (const row of TIPS) tips(db).set(row.cid, row);
  for (const row of [...THREADS, WITHDRAWN.thread]) discussions(db).set(row._id, row);
  for (const _id of BADGE_IDS) wonBadges(db).set(_id, { _id, _badgeId, _userId: DEMO_USER_ID, acknowledged: false });
}

/** For after the first load. */
export function withdraw({ db, trouble }: DevServer) {
  discussions(db).delete(WITHDRAWN.thread._id);
  // These routes would take anything.
  trouble.decide(({ path, body }) =>
    /user-activity|lesson-suggestion|revision|member\/tips/.test(path) &&
    JSON.stringify([path, body]).includes(WITHDRAWN.lesson._id)
      ? { status: 422 }
      : undefined,
  );
}
