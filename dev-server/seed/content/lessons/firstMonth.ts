import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { picture } from '../../pictures';
import { choiceQuestion, type WrittenLesson } from '../builders';
import { scaleQuestion } from '../questionBuilders';

export const firstMonth: WrittenLesson = {
  title: 'Your first month: tell us how it went',
  summary: 'Three questions, and no wrong answers. What you say shapes the welcome of those who come after you.',
  author: 'nora',
  categories: [categoryIdOf('company')],
  lastUpdate: daysAgo(20),
  metrics: { score: 4.2, ratings: 6, share: 0, view: 31 },
  chapters: [
    {
      name: 'Looking back',
      icons: picture('lessons/firstMonth'),
      quizz: {
        type: 'survey',
        questions: [
          scaleQuestion('satisfaction', 'How was your first week?', [
            'Miserable',
            'Hard going',
            'All right',
            'Good',
            'Wonderful',
          ]),
          scaleQuestion('evaluation', 'How well do you know our lamps by now?', [
            'Not at all',
            'The best sellers',
            'Most of them',
            'Ask me anything',
          ]),
          choiceQuestion('What would have helped you most?', [
            'More time with a colleague',
            'A day in the workshop',
            'Shorter lessons',
          ]),
        ],
      },
    },
  ],
};
