import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

/* Lessons that are given in dated sessions: `seed/sessions.ts` has the dates. */

export const firstAid: WrittenLesson = {
  title: 'First aid: the first five minutes',
  summary:
    'Half a day on the floor, with a trainer and a dummy. You learn to protect, to call and to keep a colleague alive until help comes. Wear clothes that you can kneel in.',
  author: 'nora',
  categories: [categoryIdOf('workplaceSafety')],
  registrationMode: 'session',
  session: { isSignedSession: true },
  lastUpdate: daysAgo(40),
  chapters: [
    {
      name: 'Protect, call, help',
      icons: picture('lessons/firstAid'),
      content: `1. **Protect.** Switch off the machine or the current before you come near.
2. **Call 112**, and let them hang up first.
3. **Help.** If they don’t answer and don’t breathe normally, press on the middle of the chest, hard and fast, and send for the defibrillator.`,
    },
  ],
};

export const coaching: WrittenLesson = {
  title: 'Coaching a new colleague',
  summary:
    'A day for those who will look after a newcomer: showing a task, watching without taking over, and saying what you saw. It takes you off the floor, so your team leader has to agree.',
  author: 'amara',
  categories: [categoryIdOf('company')],
  registrationMode: 'session',
  lastUpdate: daysAgo(41),
  chapters: [
    {
      name: 'Show, watch, say',
      icons: picture('lessons/coaching'),
      content: 'Bring one task that you know by heart. You will teach it to somebody who has never seen it done.',
    },
  ],
};

export const springRange: WrittenLesson = {
  title: 'The spring range, live',
  summary: 'Twenty minutes on the three new lamps, with a quiz that the whole room plays on their phones.',
  author: 'camille',
  categories: [categoryIdOf('products')],
  registrationMode: 'session',
  lastUpdate: daysAgo(42),
  chapters: [
    {
      name: 'Three new lamps',
      icons: picture('lessons/springRange'),
      content: `- **Saône** hangs over a table. Its shade is spun from one sheet of recycled aluminium.
- **Traboule** clips to a shelf, and gives eight hours of reading light on one charge.
- **Fourvière** stands on the floor, and dims from daylight to candlelight.

All three come apart with the same screwdriver as every Dornel lamp.`,
      points: 30,
      quizz: {
        questions: [
          choiceQuestion(
            'A customer reads in a bunk bed, far from any socket. Which lamp do you show?',
            ['Saône', '*Traboule', 'Fourvière'],
            'Traboule clips on, and runs on its battery.',
          ),
          trueOrFalse(
            'The new lamps need a screwdriver of their own.',
            false,
            'One screwdriver opens every Dornel lamp, old or new.',
          ),
          choiceQuestion(
            'What is true of Fourvière?',
            ['*It stands on the floor', 'It runs on a battery', '*Its light warms as it dims'],
            'It is the floor lamp, and goes from daylight to candlelight.',
          ),
        ],
      },
    },
  ],
};
