/*
 * Defines a lesson of one chapter with a main text, one further page and three questions.
 * `buildLesson` turns the draft into a lesson, giving ids to the chapter, the page, the questions
 * and their choices. The texts are Markdown in template literals, so their lines start at the left
 * margin on purpose: indenting them with the code would put the spaces into the text, and four of
 * them would make a code block.
 */
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, lessonIdOf, trueOrFalse, type WrittenLesson } from '../builders';

export const complaints: WrittenLesson = {
  title: 'Turning a complaint around',
  summary: 'What to say in the first minute, and how to make a promise that you can keep.',
  author: 'priya',
  categories: [categoryIdOf('complaints')],
  _trackOrganization: placeIn('customers', 'further', 1),
  activationMode: 'completion',
  activationCondition: { completion: { capsules: [{ _id: lessonIdOf('listening') }] } },
  lastUpdate: daysAgo(9),
  maxRetry: 3,
  metrics: { score: 4.1, ratings: 6, share: 1, view: 31 },
  chapters: [
    {
      name: 'The first minute',
      icons: picture('lessons/complaints'),
      content: `Many unhappy customers say nothing and buy elsewhere. The one who complains is giving us another chance.

Let them finish. Then:

1. **Thank them.** “Thank you for telling us.”
2. **Name the problem** and what it cost them. “The shade arrived cracked, and it was a present.”
3. **Apologise** once, with no “if” and no “but”.
4. **Say what happens next**, who does it and by when.

Leave the carrier, the software and your colleagues out of it. To the customer, they are all Dornel.`,
      contentPages: [
        {
          name: 'A promise you can keep',
          icons: picture('pages/calendar'),
          content: `“We’ll get back to you as soon as possible” leaves the customer to do the chasing. Give them **a name, an action and a time**:

> I’m Léa. I’ll ask Lille for a new shade now, and call you by four today.

Promise only what depends on you. You can’t drive the van, but you can make the call, and you make it at four **even if you have no news**.`,
        },
      ],
      points: 20,
      quizz: {
        questions: [
          choiceQuestion(
            'A customer has told you what went wrong. What comes first?',
            ['Our terms of sale', '*Thanks', 'A discount'],
            'Thanks show that you are on their side. A discount offered this early sounds like a way to end the conversation.',
          ),
          choiceQuestion(
            'Which of these is a real apology?',
            ['Sorry if you feel let down', 'Sorry, but the carrier was late', '*I’m sorry we sent the wrong lamp'],
            '“If” doubts the problem and “but” passes it on. A real apology names what we did.',
          ),
          trueOrFalse(
            'With no news by the promised time, it is better to put off the call.',
            false,
            'The call was the promise. Say what you have tried, and when you will call again.',
          ),
        ],
      },
    },
  ],
};
