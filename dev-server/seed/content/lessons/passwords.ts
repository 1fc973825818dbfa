import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

export const passwords: WrittenLesson = {
  title: 'Passwords that hold',
  summary: 'Long, used once, and backed by a second step. You have three lives to prove it.',
  private: false,
  author: 'kenji',
  categories: [categoryIdOf('digitalSafety')],
  _trackOrganization: placeIn('safety', 'onScreen', 2),
  lastUpdate: daysAgo(18),
  maxRetry: 3,
  metrics: { score: 4.2, ratings: 13, share: 5, view: 103 },
  chapters: [
    {
      name: 'Long, and used once',
      icons: picture('lessons/passwords'),
      content: `Guessing programs know our tricks: a capital at the start, a year at the end, a zero for an “o”. What defeats them is **length and chance**. Five words picked at random are easier to remember than a jumble of signs, and very hard to guess.

But the best password is lost once a site leaks it, because thieves try it everywhere else.

${figure('reuse', 'One leaked password opens the mail, the bank and the work account')}

So give **each account its own**, and let a password manager remember them.`,
      contentPages: [
        {
          name: 'The second step',
          content: `With **two-step sign-in**, a stolen password is not enough: the thief also needs your phone or your security key. Turn it on for your e-mail first, since that is where every other password is reset.

- **Never read out a code**, whoever says they are calling.
- **Refuse a prompt that you didn’t cause.** It may mean that somebody has your password: change it, and tell IT.`,
        },
      ],
      points: 20,
      quizz: {
        type: 'life',
        lifeNumber: 3,
        questions: [
          choiceQuestion(
            'Which password is the hardest to guess?',
            ['D0rnel1962!', '*otter velvet plank onion drum', 'to be or not to be'],
            'Five random words. A name with a year is among the first guesses, and so is a famous line.',
          ),
          trueOrFalse(
            'A very strong password can safely be used on several sites.',
            false,
            'Strength is no help once one of those sites has leaked it.',
          ),
          choiceQuestion(
            'Which account do you protect first?',
            ['The one you use least', 'Your favourite shop', '*Your e-mail'],
            'Whoever reads your e-mail can reset nearly all your other passwords.',
          ),
          choiceQuestion(
            'Your phone asks you to approve a sign-in that isn’t yours. What do you do?',
            ['*Refuse it', 'Approve it, so that it stops', '*Change your password', '*Tell IT'],
            'Thieves send prompt after prompt in the hope that you tire. Refuse, change the password and report it.',
          ),
        ],
      },
    },
  ],
};
