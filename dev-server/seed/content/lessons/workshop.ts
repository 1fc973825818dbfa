/*
 * Holds one lesson as plain data: a single chapter with a two-question quiz, locked behind a code.
 * `writeLessons` takes it under the key `workshop`, swaps the author key for the result of
 * `authorOf`, adds the cover and hands it to `buildLesson`. The lock needs both `activationMode`
 * and a barcode that carries the code.
 */
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { rankIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

/**
 * The tests search the text of the lessons without an `activationMode` for this value, so it must
 * stay readable in one of those when it changes.
 */
export const WORKSHOP_CODE = 'LAMP62';

/**
 * There is no `images` field because the cover follows from the key. In the choice question, the
 * asterisk is on the one answer that the explanation bears out.
 */
export const workshop: WrittenLesson = {
  title: 'Inside the Lyon workshop',
  summary: 'How a lamp is made to be mended. The code is in the last chapter of “Welcome to Dornel”.',
  author: 'amara',
  categories: [categoryIdOf('history'), categoryIdOf('products')],
  activationMode: 'code',
  barcodes: [{ barCodeType: 'qr', value: WORKSHOP_CODE }],
  _trackOrganization: rankIn('firstWeek', 2),
  lastUpdate: daysAgo(28),
  maxRetry: 3,
  metrics: { score: 4.9, ratings: 8, share: 2, view: 24 },
  chapters: [
    {
      name: 'Four parts and no glue',
      icons: picture('lessons/workshop'),
      content: `The workshop’s ceilings are four metres high, because silk looms once stood here. Under them, one person builds each lamp from start to finish, and signs it inside the base.

${figure('lamp', 'A desk lamp and its four parts: shade, bulb, arm and base')}

Jeanne Dornel’s three rules still hang by the door:

1. **Screws, never glue.** What is glued has to be broken to be mended.
2. **One screwdriver** must be enough for the whole lamp.
3. **A new part fits an old lamp.** Today’s shade goes on the arm of 1962.

So when a customer calls about a broken lamp, ask **which part** before you offer a new one.`,
      points: 30,
      quizz: {
        questions: [
          choiceQuestion(
            'Why is there no glue in our lamps?',
            ['It would make them heavier', 'It is slow to dry', '*Each part must come off whole'],
            'A screwed joint can be opened and closed again for as long as the lamp lasts.',
          ),
          trueOrFalse(
            'A shade made today fits a lamp from 1962.',
            true,
            'That is the third rule: a new part fits an old lamp.',
          ),
        ],
      },
    },
  ],
};
