import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

export const phishing: WrittenLesson = {
  title: 'Spot a phishing message',
  summary: 'Three checks to make before you click, and what to do if you already have.',
  private: false,
  author: 'kenji',
  categories: [categoryIdOf('digitalSafety')],
  _trackOrganization: placeIn('safety', 'onScreen', 1),
  lastUpdate: daysAgo(20),
  maxRetry: 3,
  metrics: { score: 4.4, ratings: 11, share: 8, view: 96 },
  chapters: [
    {
      name: 'Sender, hurry, link',
      icons: picture('lessons/phishing'),
      content: `A phishing message borrows a name you trust to get a password or a payment. It may be perfectly spelt and carry our logo, so check three other things.

${figure('phishing', 'A false message, with its sender, its deadline and its link marked 1, 2 and 3')}

1. **The sender.** Anybody can call themselves “Dornel IT”. Read the whole address.
2. **The hurry.** A deadline or a threat is there to stop you thinking.
3. **The link.** Hover over it, or press and hold. The owner’s name stands at the **end** of the part before the first single slash.`,
      contentPages: [
        {
          name: 'If in doubt, and if too late',
          content: `Even a true address can be in the wrong hands. When a message asks for money or new bank details, **call the sender on a number you already have**. Nobody at Dornel, IT included, will ever ask for your password.

If you have already clicked:

- **Tell IT at once.** Minutes count, and nobody is blamed.
- **Change the password** that you typed, everywhere you use it.
- **Keep the message.** It helps us to warn the others.`,
        },
      ],
      points: 20,
      quizz: {
        questions: [
          trueOrFalse(
            'The IT team may ask for your password by e-mail.',
            false,
            'IT can reset your password, and never needs to know it.',
          ),
          choiceQuestion(
            'Which address belongs to dornel.example?',
            ['dornel.example.login.test/pay', '*pay.dornel.example/login', 'dornel-pay.example/login'],
            'Stop at the first slash and read backwards. The other two belong to login.test and to dornel-pay.example.',
          ),
          choiceQuestion(
            'A supplier e-mails new bank details. What do you do?',
            ['Reply and ask them to confirm', 'Call the number in the e-mail', '*Call the number in our records'],
            'A reply, or a number taken from the message, leads straight back to whoever wrote it.',
          ),
        ],
      },
    },
  ],
};
