import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';
import { LAMP_QUESTIONS } from '../lampQuestions';

const { swipeCards, order, imageMap, typedWords, words, number, text } = LAMP_QUESTIONS;

export const repair: WrittenLesson = {
  title: 'A lamp comes back: what can you mend?',
  summary: 'Most returned lamps can leave again within five minutes. Sort, drag, tap and type your way through it.',
  author: 'tomas',
  categories: [categoryIdOf('products')],
  lastUpdate: daysAgo(12),
  maxRetry: 3,
  metrics: { score: 4.8, ratings: 11, share: 4, view: 64 },
  chapters: [
    {
      name: 'At the counter',
      icons: picture('lessons/repair'),
      content: `A lamp that “doesn’t work” usually needs a bulb. You may replace the **bulb** and the **shade**, and tighten the joints of the **arm** and the **base**.

Whatever carries the current goes to the **workshop**: the cable, the switch, the plug, and any lamp that smells of burning.

To change a bulb:

1. **Unplug** the lamp. Switching it off is not enough.
2. Let the bulb **cool**.
3. Unscrew it, and screw in the new one, without force.
4. Plug in, and **test** it in front of the customer.`,
      points: 20,
      quizz: { questions: [swipeCards, order, imageMap, typedWords] },
    },
    {
      name: 'The right bulb',
      icons: picture('lessons/light'),
      content: `Start with the **cap**. The large screw is **E27** and the small one **E14**: the number is the width in millimetres.

Then the light. **Lumens** say how bright it is: about **800** replace an old 60-watt bulb. **Kelvins** give its colour, from a warm 2700 to a cool 6500.

Last, look for a dimmer. Only a bulb marked **dimmable** works with one; the others flicker or hum.`,
      points: 20,
      quizz: {
        questions: [
          words,
          number,
          text,
          trueOrFalse('Any LED bulb works with a dimmer.', false, 'Only those marked dimmable do.'),
          choiceQuestion(
            'What do you ask before you sell a bulb?',
            ['*Which cap the lamp has', '*Whether it has a dimmer', 'How long its cable is'],
            'The wrong cap doesn’t fit, and the wrong bulb flickers on a dimmer.',
          ),
          choiceQuestion(
            'Which light suits a bedside lamp?',
            ['*2700 kelvins', '4000 kelvins', '6500 kelvins'],
            'The lower the number, the warmer the light.',
          ),
        ],
      },
    },
  ],
};
