import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { rankIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';
import { WORKSHOP_CODE } from './workshop';

export const welcome: WrittenLesson = {
  title: 'Welcome to Dornel',
  summary: 'Who we are, what we promise, and how to learn here in five minutes a day.',
  author: 'amara',
  categories: [categoryIdOf('history')],
  featuredDate: daysAgo(-30),
  _trackOrganization: rankIn('firstWeek', 1),
  lastUpdate: daysAgo(4),
  maxRetry: 3,
  metrics: { score: 4.6, ratings: 14, share: 3, view: 128 },
  chapters: [
    {
      name: 'Who we are',
      description: 'One workshop, four sites and a promise.',
      icons: picture('lessons/welcome'),
      content: `In 1962 Jeanne Dornel rented a silk weaver’s workshop in **Lyon** and began to repair the neighbours’ lamps. Most had been built never to be opened, so she designed one that could be.

We still make lamps that way, on four sites:

- **Lyon** designs and assembles them.
- **Nantes** repairs them.
- **Lille** stores and ships them.
- **Paris** is home to the showroom and the head office.

> A lamp is finished when a stranger can mend it.`,
      points: 20,
      quizz: {
        questions: [
          choiceQuestion(
            'Where did Dornel begin?',
            ['Paris', '*Lyon', 'Lille'],
            'In a silk weaver’s workshop in Lyon, in 1962. It is still open.',
          ),
          trueOrFalse(
            'Dornel has a site in Nantes.',
            true,
            'Nantes is where lamps go to be repaired, whatever their age.',
          ),
        ],
      },
    },
    {
      name: 'Five minutes a day',
      description: 'Why little and often beats a whole afternoon.',
      icons: picture('pages/calendar'),
      content: `We forget fastest just after we learn. Each time you **call something back to mind**, it fades more slowly.

${figure('memory', 'Memory fades quickly after a lesson, and more slowly after each recall')}

That is why lessons here are short and end with questions. A wrong answer is not wasted: read the explanation, and you are likely to get it right next time.

Once a lesson is open, it **works offline**. What you do on the train is sent when the network is back.`,
      points: 20,
      quizz: {
        questions: [
          trueOrFalse(
            'A lesson needs the network from start to end.',
            false,
            'Your answers are kept on your device, and sent as soon as the network is back.',
          ),
        ],
      },
    },
    {
      name: 'Your first week',
      description: 'Three things to do, and a code to keep.',
      icons: picture('lessons/workshop'),
      content: `Whatever your job, do these three things before Friday:

1. **Take a lamp apart.** There is one at every reception, with its screwdriver.
2. **Listen to a customer call.** Customer care keeps a spare headset for you.
3. **Walk your escape route**, from your desk to the assembly point.

Then visit the place where it all began. The lesson *Inside the Lyon workshop* opens with the code **${WORKSHOP_CODE}**.`,
      points: 20,
      quizz: {
        questions: [
          choiceQuestion(
            'What should you do in your first week?',
            [
              '*Take a lamp apart',
              'Learn the price list by heart',
              '*Listen to a customer call',
              '*Walk your escape route',
            ],
            'Know the product, hear a customer, find the way out. Prices can be looked up.',
          ),
        ],
      },
    },
  ],
};
