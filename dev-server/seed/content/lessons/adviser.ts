/*
 * Defines a diagnostic lesson in which each answer scores points for a theme. `THEMES` feeds both
 * the list of themes and the questions, so adding a row extends both. The summary says five
 * answers and has to follow.
 */
import { seedId } from '../../../kit/ids';
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import type { QuestionDraft, WrittenLesson } from '../builders';
import { scaleQuestion } from '../questionBuilders';

/** The name, what it means, and the statement that measures it. */
const THEMES = [
  [
    'Listening',
    'Finding out what the customer needs before you show anything.',
    'I ask about the room before I show a lamp.',
  ],
  ['Product knowledge', 'Explaining light in plain words.', 'I can explain lumens and kelvins without the box.'],
  [
    'Closing a sale',
    'Helping a customer to decide, without pressure.',
    'When a customer hesitates, I recommend one lamp.',
  ],
  [
    'Handling complaints',
    'Turning a bad moment into a reason to come back.',
    'I let an angry customer finish before I answer.',
  ],
  ['Following up', 'Keeping the promises made at the counter.', 'I call back on the day that I said I would.'],
] as const;

/**
 * `buildLesson` does not add ids to axes or themes, so they are made here.
 */
const AXIS = { _id: seedId('axis:habits'), name: 'Habits' };
/**
 * The theme list and the answers both call this with the same name, which is what links them.
 * Renaming a theme changes its id.
 */
const themeIdOf = (name: string) => seedId(`theme:${name}`);

/**
 * Builds the scale first, then copies each choice with its scoring added. The points are the
 * choice's own value, so the order of the labels matters.
 */
function measure(theme: string, statement: string): QuestionDraft {
  const question = scaleQuestion('evaluation', statement, [
    'Never',
    'Now and then',
    'Often',
    'Nearly always',
    'Always',
  ]);
  const choices = question.choices?.map((choice) => ({
    ...choice,
    diagnosticInfos: [{ _axisId: AXIS._id, _themeId: themeIdOf(theme), points: choice.value }],
  }));
  return { ...question, choices };
}

/**
 * The statement is left out of the theme entries and becomes the question's title only.
 */
export const adviser: WrittenLesson = {
  title: 'What kind of adviser are you?',
  summary: 'Five honest answers draw your profile. Come back every few months, and watch it grow.',
  author: 'amara',
  categories: [categoryIdOf('listening')],
  lastUpdate: daysAgo(200),
  maxRetry: 20,
  metrics: { score: 4.6, ratings: 9, share: 3, view: 52 },
  chapters: [
    {
      name: 'My habits in the shop',
      icons: picture('lessons/adviser'),
      quizz: {
        type: 'diagnostic',
        diagnostic: {
          axes: [AXIS],
          themes: THEMES.map(([name, description]) => ({ _id: themeIdOf(name), name, description })),
        },
        questions: THEMES.map(([name, , statement]) => measure(name, statement)),
      },
    },
  ],
};
