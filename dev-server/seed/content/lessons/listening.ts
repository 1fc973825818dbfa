import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

export const listening: WrittenLesson = {
  title: 'Listen before you advise',
  summary: 'Three habits that show a customer they have been heard, and lead you to what they really need.',
  author: 'priya',
  categories: [categoryIdOf('listening')],
  _trackOrganization: placeIn('customers', 'basics', 1),
  lastUpdate: daysAgo(12),
  maxRetry: 3,
  metrics: { score: 4.8, ratings: 9, share: 5, view: 74 },
  chapters: [
    {
      name: 'Ask, wait, repeat',
      icons: picture('lessons/listening'),
      entryQuizz: {
        questions: [
          trueOrFalse(
            'A silence means that the customer has finished.',
            false,
            'It often means that they are thinking. What comes after a pause tends to be what matters.',
          ),
        ],
      },
      content: `“I need a brighter lamp,” says a customer. You could sell her one at once, and see it come back next week: her real trouble is glare on her screen.

People come to us with a solution. Three habits lead you back to the problem:

1. **Ask** an open question, one that yes or no can’t answer: “What do you do at that desk?”
2. **Wait** for the whole answer. When it seems to be over, count to three.
3. **Repeat** it in your own words, and let them correct you.

${figure('listening', 'Ask, then wait, then repeat')}`,
      contentPages: [
        {
          name: 'How it sounds',
          content: `**You:** What happens when you work in the evening?

**Customer:** My eyes get tired.

*One, two, three.*

**Customer:** Mostly when I’m on the computer. I can see the bulb in the screen.

**You:** So there is enough light, but it comes from the wrong place?

**Customer:** Yes, that’s it!

Advise only once you have heard that **yes**. Here the answer is a lamp with an arm, set beside the screen, and no brighter than the old one.`,
        },
      ],
      points: 20,
      quizz: {
        questions: [
          choiceQuestion(
            'Which questions are open?',
            ['*What will you use it for?', 'Is it urgent?', '*How did it go?', 'Would you like it in black?'],
            'Questions that start with **what** or **how** ask for a story. The other two are settled by a yes or a no.',
          ),
          choiceQuestion(
            'The customer has explained the problem. What comes next?',
            ['Show our best seller', 'Ask about their budget', '*Say it back in your own words'],
            'It takes ten seconds, and catches a misunderstanding before it becomes a return.',
          ),
        ],
      },
    },
  ],
};
