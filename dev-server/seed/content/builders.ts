/*
 * Turns hand-written or generated drafts into full lessons with ids, defaults and computed totals.
 * `buildLesson` passes each chapter to `buildChapter`, which passes its quizzes to `buildQuizz`,
 * and the key grows by one part at each level. Ids thus depend on position: moving a chapter or a
 * question changes its id and those below it. Defaults are spread before the draft, so the draft
 * wins, even where it sets a field explicitly to undefined. The question helpers return drafts
 * without ids, which can be nested, as in `within(20, trueOrFalse(...))`.
 */
import type { Chapter } from '#/models/chapters/chapter';
import type { Lesson } from '#/models/lessons/lesson';
import { getDuration } from '#/models/lessons/lessonChapters';
import { totalScore } from '#/models/lessons/progression';
import type { Question } from '#/models/quizz/question';
import type { Quizz } from '#/models/quizz/quizz';
import { getAllLessonContentsAndQuestions } from '#/models/sessions/live/liveSequence';
import { seedId } from '../../kit/ids';
import { daysAgo } from '../../kit/time';
import { GROUP_IDS } from '../groups';
import { OWNER_MEMBER_ID } from '../organisation';
import type { Person } from '../users';

/** Content is written without ids: `buildLesson` derives them all from the lesson's key. */
export type QuestionDraft = Omit<Question, '_id'>;
export type QuizzDraft = Omit<Quizz, '_id' | 'questions'> & { readonly questions: readonly QuestionDraft[] };
/**
 * Content pages are chapters themselves, but only their `_id` is left out. `buildChapter` adds an
 * id and a default type to a page and does not descend into it, so a quiz on a page would need its
 * ids written in.
 */
export type ChapterDraft = Omit<Chapter, '_id' | 'entryQuizz' | 'quizz' | 'contentPages'> & {
  readonly entryQuizz?: QuizzDraft;
  readonly quizz?: QuizzDraft;
  readonly contentPages?: readonly Omit<Chapter, '_id'>[];
};
export type LessonDraft = Omit<Lesson, '_id' | 'chapters'> & { readonly chapters: readonly ChapterDraft[] };
/**
 * Names the author by a person's key. `buildLesson` takes a `LessonDraft`, so the author has to be
 * looked up first, as the lesson generator does with `authorOf`.
 */
export type WrittenLesson = Omit<LessonDraft, 'author'> & { readonly author: Person };

/**
 * Needs only the key, so a lesson can name another as its prerequisite without building it.
 */
export const lessonIdOf = (key: string) => seedId(`lesson:${key}`);

export function buildLesson(key: string, draft: LessonDraft): Lesson {
  const chapters = draft.chapters.map((chapter, index) => buildChapter(`${key}:${index}`, chapter));
  // A missing quiz stays in this list as undefined, and the count below treats it as having no
  // questions.
  const quizzes = chapters.flatMap(({ entryQuizz, quizz }) => [entryQuizz, quizz]);
  // `chapters` follows the spread because the draft's own chapters have no ids. The totals are
  // added afterwards, since they are computed from this finished object. `nbQuestions` counts the
  // questions written in both quizzes of each chapter, whatever `questionNumber` says: four
  // written with `questionNumber: 2` count as 4.
  const lesson: Lesson = {
    _id: lessonIdOf(key),
    _ownerId: OWNER_MEMBER_ID,
    _accessingUserGroupIds: [GROUP_IDS.everyone],
    _accessingTrackIds: draft._trackOrganization?.flatMap(({ _trackId }) => _trackId ?? []) ?? [],
    lang: 'en',
    type: 'digital-microlearning',
    status: 'online',
    private: true,
    version: 1,
    category: draft.categories?.[0],
    lastUpdate: daysAgo(30),
    nbNotions: chapters.length,
    nbQuestions: quizzes.flatMap((quizz) => quizz?.questions ?? []).length,
    ...draft,
    chapters,
  };
  // Lists come without chapters, so their cards need these from the server.
  return {
    ...lesson,
    nbrOfContents: getAllLessonContentsAndQuestions(lesson, true).length,
    points: totalScore(lesson),
    duration: Math.round(getDuration(lesson)),
  };
}

/** The right choices are marked with a leading "*". More than one make it a multiple choice. */
export function choiceQuestion(title: string, choices: readonly string[], explanation?: string): QuestionDraft {
  // `['*One', 'Three']` gives the values 0 and 1, with 0 right and the star removed from its name.
  // With no star at all, the type is still 'simple' and no choice is right.
  const isRight = (choice: string) => choice.startsWith('*');
  return {
    type: choices.filter(isRight).length > 1 ? 'multiple' : 'simple',
    title,
    explanation,
    choices: choices.map((choice, value) => ({ value, name: choice.replace(/^\*/, ''), good: isRight(choice) })),
  };
}

/**
 * The value 0 stands for True whichever answer is right; `isTrue` only moves the `good` flag. The
 * texts are in `label`, where `choiceQuestion` uses `name`.
 */
export const trueOrFalse = (title: string, isTrue: boolean, explanation?: string): QuestionDraft => ({
  type: 'truefalse',
  title,
  explanation,
  choices: [
    { value: 0, label: 'True', good: isTrue },
    { value: 1, label: 'False', good: !isTrue },
  ],
});

/** A question that must be answered in time, and pays more the sooner it is. */
export const within = (seconds: number, question: QuestionDraft): QuestionDraft => ({
  ...question,
  maxDelay: seconds * 1000,
  areBonusPointsEnabled: true,
});

/**
 * The suffixes `entry` and `end` keep the ids of a chapter's two quizzes apart. `type` comes
 * before the fields so that a draft can replace it, for instance with 'scorm-offline'.
 */
const buildChapter = (key: string, { entryQuizz, quizz, contentPages = [], ...fields }: ChapterDraft): Chapter => ({
  _id: seedId(`chapter:${key}`),
  type: 'standard',
  ...fields,
  contentPages: contentPages.map((page, index) => ({ _id: seedId(`page:${key}:${index}`), type: 'standard', ...page })),
  entryQuizz: entryQuizz && buildQuizz(`${key}:entry`, entryQuizz),
  quizz: quizz && buildQuizz(`${key}:end`, quizz),
});

/**
 * Choice ids use the choice's `value`, not its position, so values must be unique within a
 * question. Questions without choices, such as free text, keep `choices` undefined.
 */
const buildQuizz = (key: string, draft: QuizzDraft): Quizz => ({
  _id: seedId(`quizz:${key}`),
  type: 'question-list',
  ...draft,
  questions: draft.questions.map((question, index) => ({
    _id: seedId(`question:${key}:${index}`),
    ...question,
    choices: question.choices?.map((choice) => ({ _id: seedId(`choice:${key}:${index}:${choice.value}`), ...choice })),
  })),
});
