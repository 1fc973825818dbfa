/*
 * Defines a lesson that works through one sum and then tests it with a quiz of four questions. The
 * same figures appear in the text, the drawing and its description, so a change of price has to be
 * made in each. `figure` is called while the module loads, and its result becomes part of the
 * chapter's Markdown.
 */
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

/**
 * Negative days lie ahead, so the lesson is featured 21 days from now. The sums can be checked: at
 * €90 the margin is 90 - 60 = 30, and four lamps at €30 bring the €120 that three brought at €40.
 * In the quiz, 200 less 10% is 180, and 180 - 150 leaves 30. The last question has two starred
 * choices, which makes it 'multiple' where the other choice questions are 'simple'.
 */
export const discounts: WrittenLesson = {
  title: 'What a discount really costs',
  summary: 'Ten per cent off the price can be a quarter off the margin. Do the sum before you say yes.',
  author: 'chloe',
  categories: [categoryIdOf('selling')],
  _trackOrganization: placeIn('customers', 'further', 2),
  featuredDate: daysAgo(-21),
  lastUpdate: daysAgo(7),
  maxRetry: 5,
  metrics: { score: 4.7, ratings: 10, share: 6, view: 67 },
  chapters: [
    {
      name: 'It all comes out of the margin',
      icons: picture('lessons/discounts'),
      content: `A lamp sells for **€100** before tax and costs us **€60**. That leaves a margin of €40.

Give 10% off, and the lamp still costs us €60. The whole €10 comes out of the margin, which falls to €30: **a quarter of it is gone**.

${figure('margin', 'At 100 euros the margin is 40. At 90 euros it is 30. The cost stays at 60')}

To earn the €120 that three lamps used to bring, you now have to sell four.`,
      contentPages: [
        {
          name: 'Trade, don’t give',
          content: `When a customer asks for a better price, first ask what they are comparing it with. Ten years of spare parts may be missing from the other quote.

If you do move, **get something in return**:

- a larger order;
- payment in advance;
- one delivery in place of three.

> If you take all forty in one delivery, I can do 5%.

The condition comes first. A discount given for nothing becomes next year’s starting price.`,
        },
      ],
      points: 20,
      quizz: {
        random: true,
        questionNumber: 2,
        questions: [
          choiceQuestion(
            'Price €100, cost €60. How much of the margin does 20% off take?',
            ['A fifth', 'A third', '*Half'],
            'The margin falls from €40 to €20. You would have to sell twice as many to earn the same.',
          ),
          choiceQuestion(
            'Price €200, cost €150. What margin is left after 10% off?',
            ['*€30', '€40', '€45'],
            'The price falls to €180 and the cost stays at €150, which leaves €30 of the original €50.',
          ),
          trueOrFalse(
            'Selling 10% more makes up for a discount of 10%.',
            false,
            'With a margin of 40%, it takes a third more: four lamps for every three.',
          ),
          choiceQuestion(
            'What is worth trading for a discount?',
            ['*A larger order', 'A promise to think of us', '*Payment in advance', 'A friendlier meeting'],
            'Trade only for what can be written on the order.',
          ),
        ],
      },
    },
  ],
};
