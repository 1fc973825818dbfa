import type { Lessons } from '#/models/lessons/lesson';
import type { Database } from '../../kit/database';
import { daysAgo } from '../../kit/time';
import { authorOf } from '../authors';
import { categoryIdOf } from '../categories';
import { SUB_TRACK_IDS, TRACK_IDS } from '../tracks';
import { buildLesson, choiceQuestion, lessonIdOf, trueOrFalse } from './builders';

export const writeLessons = (db: Database): Lessons => [
  buildLesson('welcome', {
    title: 'Welcome to Dornel',
    summary: 'Who we are, and how learning works here.',
    author: authorOf(db, 'amara'),
    categories: [categoryIdOf('company')],
    featuredDate: daysAgo(-30),
    lastUpdate: daysAgo(4),
    maxRetry: 3,
    metrics: { score: 4.6, ratings: 14, share: 3, view: 128 },
    chapters: [
      {
        name: 'Who we are',
        content: 'Dornel has four sites: **Paris, Lyon, Nantes and Lille**. It all began in a workshop in Lyon.',
        points: 20,
        quizz: {
          questions: [
            choiceQuestion('Where did Dornel begin?', ['Paris', '*Lyon', 'Lille'], 'The first workshop is still open.'),
            trueOrFalse('Dornel has a site in Nantes.', true),
          ],
        },
      },
      {
        name: 'Five minutes a day',
        content: 'Lessons are short, and they work offline. What you do is sent when the network is back.',
        points: 20,
        quizz: { questions: [trueOrFalse('A lesson needs the network from start to end.', false)] },
      },
    ],
  }),
  buildLesson('listening', {
    title: 'Listen before you advise',
    summary: 'Three habits that show a customer they have been heard.',
    author: authorOf(db, 'priya'),
    categories: [categoryIdOf('listening')],
    _trackOrganization: [{ _trackId: TRACK_IDS.customers, _subTrackId: SUB_TRACK_IDS.basics, rank: 1 }],
    lastUpdate: daysAgo(12),
    metrics: { score: 4.8, ratings: 9, share: 5, view: 74 },
    chapters: [
      {
        name: 'Ask, wait, repeat',
        content: 'Ask an **open question**, wait for the whole answer, then say it back in your own words.',
        entryQuizz: { questions: [trueOrFalse('A silence means that the customer has finished.', false)] },
        quizz: {
          questions: [
            choiceQuestion('Which questions are open?', [
              '*What will you use it for?',
              'Is it urgent?',
              '*How did it go?',
            ]),
          ],
        },
      },
    ],
  }),
  buildLesson('complaints', {
    title: 'Turning a complaint around',
    summary: 'What to say in the first minute.',
    author: authorOf(db, 'priya'),
    categories: [categoryIdOf('complaints')],
    _trackOrganization: [{ _trackId: TRACK_IDS.customers, _subTrackId: SUB_TRACK_IDS.further, rank: 1 }],
    activationMode: 'completion',
    activationCondition: { completion: { capsules: [{ _id: lessonIdOf('listening') }] } },
    lastUpdate: daysAgo(9),
    metrics: { score: 4.1, ratings: 6, share: 1, view: 31 },
    chapters: [
      {
        name: 'The first minute',
        content: 'Thank the customer, name the problem, and say **what happens next** and by when.',
        quizz: { questions: [choiceQuestion('What comes first?', ['Our terms of sale', '*Thanks', 'A discount'])] },
      },
    ],
  }),
  buildLesson('phishing', {
    title: 'Spot a phishing message',
    summary: 'Two checks to make before you click.',
    private: false,
    author: authorOf(db, 'kenji'),
    categories: [categoryIdOf('digitalSafety')],
    lastUpdate: daysAgo(20),
    metrics: { score: 4.4, ratings: 11, share: 8, view: 96 },
    chapters: [
      {
        name: 'Sender and hurry',
        content: 'Read the sender’s **whole address**, and distrust any message that wants you to hurry.',
        quizz: { questions: [trueOrFalse('The IT team may ask for your password by e-mail.', false)] },
      },
    ],
  }),
];
