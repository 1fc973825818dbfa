/*
 * Holds one lesson as plain data: a chapter with its main text, one further page and a
 * two-question quiz. `writeLessons` turns it into a stored lesson, replacing the author key and
 * adding the cover on the way. Pictures go through `picture` and `figure`, and the tests check
 * that the media paths which end up in the seed exist on disk.
 */
import { daysAgo } from '../../../kit/time';
import { categoryIdOf } from '../../categories';
import { figure, picture } from '../../pictures';
import { placeIn } from '../../tracks';
import { choiceQuestion, type WrittenLesson } from '../builders';

/**
 * With no `activationMode`, this counts as an open lesson in the tests, so its text is among those
 * searched for the codes of locked ones. The asterisks mark one choice of three in the first
 * question and two of four in the second, where the request and its date both belong.
 * `seedFeedHistory` announces the lesson to the customer care group by the key `writing`, so a new
 * key has to be changed there too.
 */
export const writing: WrittenLesson = {
  title: 'E-mails that get an answer',
  summary: 'Put the point first, ask for one thing, and give a date.',
  private: false,
  author: 'nora',
  categories: [categoryIdOf('listening')],
  _trackOrganization: placeIn('customers', 'basics', 2),
  lastUpdate: daysAgo(15),
  maxRetry: 3,
  metrics: { score: 4.5, ratings: 12, share: 9, view: 88 },
  chapters: [
    {
      name: 'The point comes first',
      icons: picture('lessons/writing'),
      content: `We tend to write in the order in which things happened, so the request comes last. Your reader, on a phone between two meetings, may never get that far.

Turn the message upside down:

${figure('pyramid', 'A funnel: what you need at the top, then why, then the details')}

The **subject line** is the message in miniature. “Order 4471: choose a colour by Thursday” can be acted on unopened. “Your order” can’t.`,
      contentPages: [
        {
          name: 'Before and after',
          content: `# Before

> Further to our recent exchange, we have been informed by our warehouse that certain finishes are subject to delay. We would be grateful for your feedback at your earliest convenience.

# After

> Would you like your six lamps in black next week, or in green on 20 March? Please tell me by Thursday. The green paint has reached us late, and I’m sorry.

The second is no shorter. But it asks **one question**, gives **a date**, and can be answered with one word.`,
        },
      ],
      points: 20,
      quizz: {
        questions: [
          choiceQuestion(
            'Which subject line works best?',
            ['URGENT: please read', '*Quote 208: please sign by Friday', 'Following up on our conversation'],
            'It says what the message is about, what to do and by when. “Urgent” says none of these.',
          ),
          choiceQuestion(
            'What belongs in the first two lines?',
            [
              '*What you need from the reader',
              'How the problem came about',
              '*When you need it',
              'Everything you have tried',
            ],
            'The request and its date come first. The story can follow, for those who want it.',
          ),
        ],
      },
    },
  ],
};
