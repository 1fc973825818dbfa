import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

export const lifting: WrittenLesson = {
  title: 'Lift it, and spare your back',
  summary: 'Think first, keep the load close, and turn with your feet.',
  author: 'omar',
  categories: [categoryIdOf('workplaceSafety')],
  _trackOrganization: placeIn('safety', 'onSite', 1),
  lastUpdate: daysAgo(25),
  maxRetry: 3,
  metrics: { score: 4, ratings: 8, share: 2, view: 59 },
  chapters: [
    {
      name: 'Before you lift',
      icons: picture('lessons/lifting'),
      content: `The safest lift is the one that a trolley does. If it has to be you, take five seconds first:

- **How heavy is it?** Read the label, or tilt a corner. Size tells you little.
- **Where is it going?** Open the doors and clear a place for it.
- **Can you see over it?** If not, split the load or ask for help.

No weight is safe for everybody. It depends on how far you reach, how often you lift, and on you.`,
      contentPages: [
        {
          name: 'The lift itself',
          content: `Your back works like a lever: the further away the load, the harder it has to pull.

${figure('lifting', 'Wrong: bent over with the box far away. Right: knees bent, with the box close')}

1. **Set your feet** apart, one a little forward.
2. **Bend your hips and knees**, and take a full grip.
3. **Hold the load close** to your waist, heavy side towards you.
4. **Rise smoothly**, looking ahead.
5. **Turn with your feet.** Never twist while you carry.`,
        },
      ],
      points: 20,
      quizz: {
        questions: [
          {
            ...trueOrFalse(
              'This is a good way to pick up a box.',
              false,
              'The legs are straight and the box is far away, so the lower back does all the work. Step closer, and bend your knees.',
            ),
            icons: picture('figures/stooping'),
          },
          choiceQuestion(
            'The shelf is behind you. How do you turn with the box?',
            ['From the waist, feet planted', '*With small steps', 'With a swing, to use its weight'],
            'Keep your shoulders and hips facing the same way, and let your feet do the turning.',
          ),
          choiceQuestion(
            'What makes a lift harder on your back?',
            [
              '*Holding the load at arm’s length',
              'Starting at waist height',
              '*Repeating it all morning',
              'Standing with your feet apart',
            ],
            'Distance and repetition both add strain. Waist height and a wide stance help.',
          ),
        ],
      },
    },
  ],
};
