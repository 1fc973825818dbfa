/*
 * Produces any number of tracks and lessons from an index `n`, without random numbers. `cycle`
 * walks through a list in turn, while `scatter` hashes `n` into a whole number from 0 to `range -
 * 1`. Tracks and lessons are generated separately and meet only through `countTracks`, `trackIdOf`
 * and `subTrackIdOf`, so both must work from the same options. Remainders of `n` decide which
 * lessons get the rarer features, such as a translation, a featured date or an access condition.
 */
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import { LESSON_TYPES } from '#/models/lessons/lessonEnums';
import type { Tracks } from '#/models/tracks/track';
import type { Database, SeedOptions } from '../../kit/database';
import { seedId } from '../../kit/ids';
import { daysAgo } from '../../kit/time';
import { authorOf } from '../authors';
import { categories, categoryIdOf } from '../categories';
import { GROUP_IDS } from '../groups';
import { picture } from '../pictures';
import { buildLesson, type ChapterDraft, choiceQuestion, lessonIdOf, trueOrFalse } from './builders';

// Filler for organisations of any size. The same count always gives the same content.

const LESSONS_PER_TRACK = 40;
/** The app asks for one page of 200 tracks, and one of 200 catalogue lessons. */
const PAGE_SHARE = 180;

/**
 * Eight verbs and seven subjects have no common factor, so cycling both by `n` gives 56 different
 * pairs before a track title's wording repeats.
 */
const VERBS = ['Understanding', 'Improving', 'Planning', 'Évaluer', 'Sharing', 'Measuring', 'Rethinking', 'Auditing'];
const SUBJECTS = ['stock levels', 'team meetings', 'returns', 'deliveries', 'feedback', 'pricing', 'first aid'];
const COVERS = ['writing', 'discounts', 'lifting', 'listening', 'workshop', 'passwords', 'light', 'complaints', 'fire'];
/**
 * The space at the end separates the copies when a chapter repeats the sentence; the summary trims
 * it.
 */
const SENTENCE = 'Start from what you can see, agree on one small change, and look again a week later. ';

/**
 * Track 10 becomes "Planning deliveries: path 11" with rank 13. Every tenth track is recommended
 * to everyone: track 10 until 20 days from now, tracks 0 and 20 with no end date.
 */
export const generateTracks = (options: SeedOptions): Tracks =>
  Array.from({ length: countTracks(options) }, (_, n) => {
    const categoryIds = [categoryIdOf(cycle(['company', 'customers', 'safety'] as const, n))];
    return {
      _id: trackIdOf(n),
      title: `${cycle(VERBS, n)} ${cycle(SUBJECTS, n)}: path ${n + 1}`,
      icons: coverOf(n),
      rank: 3 + (n % 20),
      categories: categoryIds,
      _categoryIds: categoryIds,
      subTracks: [0, 1, 2].map((part) => ({ _id: subTrackIdOf(n, part), name: `Step ${part + 1}`, rank: 3 - part })),
      _recommendedUserGroupIds:
        n % 10 === 0
          ? [{ _userGroupIds: [GROUP_IDS.everyone], startDate: daysAgo(5), endDate: n % 20 ? daysAgo(-20) : undefined }]
          : [],
      creationDate: daysAgo(100 + n),
      lastUpdate: daysAgo(50),
    };
  });

/**
 * `count` sets the number of lessons, but the number of tracks comes from `db.options`. A count of
 * zero or less gives an empty list. The category table must not be empty, or `cycle` would return
 * undefined.
 */
export function generateLessons(db: Database, count: number): Lessons {
  const trackCount = countTracks(db.options);
  const categoryIds = [...categories(db).keys()];
  const authors = (['amara', 'priya', 'kenji', 'nora'] as const).map((person) => authorOf(db, person));

  return Array.from({ length: Math.max(0, count) }, (_, n) => {
    // With no tracks this is NaN, which is harmless because `isInTrack` is then false and the
    // value goes unread.
    const track = n % trackCount;
    // Every seventh lesson stays outside the tracks, starting with lesson 0.
    const isInTrack = trackCount > 0 && n % 7 !== 0;
    // Lessons 1, 26, 51 and so on up to 4476 are not private, which makes 180 at the most, the
    // share of a page set above. The `Set` drops the second category when both picks agree. Where
    // `n` is a multiple of 6, score and ratings are both 0; otherwise the score lies between 2.5
    // and 5 with 1 to 80 ratings. Featured dates run from 10 days ago to 49 days ahead.
    return buildLesson(`generated:${n}`, {
      title: `${cycle(VERBS, scatter(n, 8))} ${cycle(SUBJECTS, n)} ${scatter(n, 9973)}`,
      title_i18n: n % 5 === 0 ? [{ lang: 'fr', value: `Leçon ${scatter(n, 7919)}` }] : undefined,
      summary: SENTENCE.trim(),
      images: coverOf(n),
      type: cycle([LESSON_TYPES.DIGITAL_MICROLEARNING, LESSON_TYPES.DIGITAL, LESSON_TYPES.DIGITAL_MOBILE], n),
      private: n % 25 !== 1 || n > 25 * PAGE_SHARE,
      author: cycle(authors, n),
      categories: [...new Set([cycle(categoryIds, n), cycle(categoryIds, scatter(n, 11))])],
      _trackOrganization: isInTrack
        ? [{ _trackId: trackIdOf(track), _subTrackId: subTrackIdOf(track, scatter(n, 3)), rank: 1 + scatter(n, 50) }]
        : [],
      onlyAvailableInTracks: isInTrack && n % 13 === 0,
      featuredDate: n % 97 === 0 ? daysAgo(10 - scatter(n, 60)) : undefined,
      lastUpdate: daysAgo(31 + scatter(n, 36_000) / 100),
      metrics: {
        score: n % 6 ? 2.5 + scatter(n, 26) / 10 : 0,
        ratings: n % 6 ? 1 + scatter(n, 80) : 0,
        view: scatter(n, 900),
      },
      ...generateConditions(n),
      chapters: Array.from({ length: 1 + (n % 3) }, (_, index) => generateChapter(index)),
    });
  });
}

/**
 * Four lessons in every fifty get a condition. The first to need a previous lesson is number 10,
 * which points to 9, so the prerequisite is always earlier in the same list. Start dates fall
 * between 14 days ago and 5 days ahead, so some are still to come.
 */
function generateConditions(n: number): Omit<Lesson, '_id' | 'chapters'> {
  const afterPrevious = () => ({ completion: { capsules: [{ _id: lessonIdOf(`generated:${n - 1}`) }] } });
  switch (n % 50) {
    case 10:
      return { activationMode: 'completion', activationCondition: afterPrevious() };
    case 20:
      return { visibilityMode: 'success', visibilityCondition: afterPrevious() };
    case 30:
      return { visibilityMode: 'date', visibilityCondition: { startDate: daysAgo(scatter(n, 20) - 5) } };
    case 40:
      return { visibilityMode: 'code', barcodes: [{ barCodeType: 'qr', value: `CODE${n}` }] };
    default:
      return {};
  }
}

/**
 * Only the name depends on the index. The repeated questions still get distinct ids, because
 * `buildLesson` puts the lesson and chapter into their keys.
 */
const generateChapter = (index: number): ChapterDraft => ({
  name: `Step ${index + 1}`,
  content: SENTENCE.repeat(4),
  points: 10,
  quizz: {
    questions: [
      choiceQuestion('How many changes do you try at a time?', ['*One', 'Three', 'As many as possible']),
      trueOrFalse('You look again a week later.', true),
    ],
  },
});

/**
 * 1,000 lessons give 25 tracks, fewer than 40 give none, and 7,200 or more give 180. An explicit
 * `generatedTrackCount` is taken as it is, including 0, and is not capped.
 */
const countTracks = ({ lessonCount = 0, generatedTrackCount }: SeedOptions) =>
  generatedTrackCount ?? Math.min(PAGE_SHARE, Math.floor(lessonCount / LESSONS_PER_TRACK));

const coverOf = (n: number) => picture(`lessons/${cycle(COVERS, n)}`);

const trackIdOf = (n: number) => seedId(`track:generated:${n}`);

/**
 * `part` must be 0, 1 or 2, the three steps that each track has. Lessons choose theirs with
 * `scatter(n, 3)`, which stays in that range.
 */
const subTrackIdOf = (n: number, part: number) => seedId(`sub-track:generated:${n}:${part}`);

/**
 * Expects a list that is not empty and an `n` of zero or more. The cast hides the undefined that
 * anything else would give.
 */
const cycle = <T>(values: readonly T[], n: number) => values[n % values.length] as T;

/** A number below `range` that follows no order of `n`. */
const scatter = (n: number, range: number) => (Math.imul(n + 1, 2_654_435_761) >>> 8) % range;
