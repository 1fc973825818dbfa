import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

export const light: WrittenLesson = {
  title: 'The new range: choosing a light',
  summary: 'Lumens, kelvins and colour rendering in plain words. Opens on the day of the launch.',
  author: 'sofia',
  categories: [categoryIdOf('products'), categoryIdOf('selling')],
  _trackOrganization: placeIn('customers', 'further', 3),
  activationMode: 'date',
  activationCondition: { startDate: daysAgo(-10) },
  lastUpdate: daysAgo(1),
  maxRetry: 3,
  metrics: { score: 0, ratings: 0, share: 0, view: 0 },
  chapters: [
    {
      name: 'Three numbers on the box',
      icons: picture('lessons/light'),
      content: `Customers still ask for watts, but watts only say what a bulb consumes. Three other numbers describe its light.

**Lumens** say how much. About 800 replace an old 60-watt bulb.

**Kelvins** say which white. The lower the number, the warmer the light: 2,700 for a living room, 4,000 for a desk.

${figure('kelvins', 'Three lamps: warm at 2,700 kelvins, neutral at 4,000 and cool at 6,500')}

**The colour rendering index** says how true things look, up to 100. A corridor is fine at 80. For food, fabrics and faces, advise 90 or more.`,
      points: 20,
      quizz: {
        questions: [
          choiceQuestion(
            'Which number says how much light a bulb gives?',
            ['Watts', 'Kelvins', '*Lumens'],
            'Watts measure consumption, and kelvins the shade of white.',
          ),
          trueOrFalse(
            'The more kelvins, the warmer the light looks.',
            false,
            'It is the other way round: 2,700 is golden, and 6,500 is bluish like an overcast sky.',
          ),
          choiceQuestion(
            'A tailor’s fabrics look dull. What do you check first?',
            ['*The colour rendering index', 'The wattage', 'The size of the socket'],
            'More light won’t bring back colours that the bulb renders badly. Advise an index of 90 or more.',
          ),
        ],
      },
    },
  ],
};
