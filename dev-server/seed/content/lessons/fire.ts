/*
 * Defines a lesson whose text is followed by three questions against the clock. Each question is
 * first made by `choiceQuestion` or `trueOrFalse` and then wrapped in `within`, which returns a
 * copy with a time limit and bonus points. The limit belongs to the questions, not to the quiz, so
 * a new question has none until it is wrapped too.
 */
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson, within } from '../builders';

/**
 * `within(20, ...)` stores a `maxDelay` of 20000, in milliseconds. The twenty seconds are also
 * promised in the summary and at the end of the text, so change them together. `daysAgo(-7)` sets
 * the featured date a week ahead. In the choices the star marks the right answer wherever it
 * stands: second in the first question, third in the last.
 */
export const fire: WrittenLesson = {
  title: 'When the fire alarm rings',
  summary: 'Know what to do without having to think. Each question gives you twenty seconds.',
  author: 'tomas',
  categories: [categoryIdOf('workplaceSafety')],
  _trackOrganization: placeIn('safety', 'onSite', 2),
  featuredDate: daysAgo(-7),
  lastUpdate: daysAgo(6),
  maxRetry: 3,
  metrics: { score: 4.5, ratings: 15, share: 7, view: 115 },
  chapters: [
    {
      name: 'Leave at once',
      icons: picture('lessons/fire'),
      content: `When an alarm rings, most people look round to see what the others do. Be the one who stands up.

${figure('evacuation', 'Close the door, take the stairs, and go to the assembly point')}

1. **Leave your things**, and take your visitors with you.
2. **Close doors** behind you, without locking them. They hold back smoke.
3. **Take the stairs**, never the lift. If you can’t, go to the refuge area and call for help.
4. **Go to the assembly point**, and stay until you are told to go back.

In smoke, **keep low**: the cleaner air is near the floor. If you discover a fire, raise the alarm first, and call **112** once you are safe.

Ready? You have **twenty seconds** for each question.`,
      points: 20,
      quizz: {
        questions: [
          within(
            20,
            choiceQuestion(
              'You discover a fire. What comes first?',
              ['Look for an extinguisher', '*Raise the alarm', 'Open a window'],
              'The alarm gets everybody moving. An open window feeds the fire.',
            ),
          ),
          within(
            20,
            trueOrFalse(
              'You leave doors open for those behind you.',
              false,
              'A closed door holds back smoke and flames, and anybody can still open it.',
            ),
          ),
          within(
            20,
            choiceQuestion(
              'You are outside, and a colleague is missing. What do you do?',
              ['Go back in to look', 'Wait to see if they turn up', '*Tell the fire warden at once'],
              'Say who is missing and where you last saw them. Only firefighters go back in.',
            ),
          ),
        ],
      },
    },
  ],
};
