import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, type WrittenLesson } from '../builders';

export const helpDesk: WrittenLesson = {
  title: 'One minute at the help desk',
  summary: 'A short podcast on putting a caller on hold, and passing them on, without losing them.',
  author: 'lea',
  categories: [categoryIdOf('listening')],
  _trackOrganization: placeIn('customers', 'basics', 3),
  featuredDate: daysAgo(-14),
  lastUpdate: daysAgo(2),
  maxRetry: 3,
  metrics: { score: 4.3, ratings: 7, share: 4, view: 52 },
  chapters: [
    {
      type: 'podcast',
      name: 'Please hold',
      description: 'Listen, or read the transcript on the next page.',
      icons: picture('lessons/helpDesk'),
      audio: [{ type: 'generic', value: '/media/podcasts/please-hold.mp3', duration: 57_400 }],
      overrideDuration: 150,
      contentPages: [
        {
          name: 'Transcript',
          content: `This is one minute at the help desk. Today: please hold.

A wait feels longer when you don’t know why you are waiting, or for how long. So, before you press the button, do three things.

First, **say why**. “I’d like to check the stock in Lille.”

Second, **say how long**. “It will take about a minute.”

Third, **ask**. “Is that all right?” Then wait for the answer.

When the minute is up, go back to the caller, even with nothing new. If you need more time, offer to call them back.

And if you pass the call on, **tell your colleague the story first**. Nobody should have to explain a broken lamp twice.

Thank you for listening. And thank you for holding.`,
        },
      ],
      points: 20,
      quizz: {
        questions: [
          choiceQuestion(
            'What do you do before you put a caller on hold?',
            ['*Say why', '*Say how long', 'Say how busy we are', '*Ask if that is all right'],
            'A reason, a length and a choice make a wait bearable. How busy we are is not the caller’s problem.',
          ),
          choiceQuestion(
            'The minute is up, and you need five more. What now?',
            ['Carry on until you have the answer', '*Go back and offer to call them', 'Pass the call to a colleague'],
            'You said a minute, so come back in a minute. Then let the caller choose.',
          ),
        ],
      },
    },
  ],
};
