/*
 * Defines a short quiz that two colleagues can play against each other, or one person alone. It is
 * an ordinary lesson draft with `playMode` set to 'battle', and its questions come from the usual
 * helpers.
 */
import { daysAgo } from '../../../kit/time';
import { choiceQuestion, trueOrFalse, type WrittenLesson } from '../builders';

/**
 * It has neither categories nor a place in a track, so `buildLesson` leaves `category` undefined
 * and the list of tracks empty. The summary promises four questions, so keep the two in step.
 */
export const duel: WrittenLesson = {
  title: 'Who knows their lamps?',
  summary: 'Four questions that customers ask every day. Challenge a colleague, or warm up alone.',
  author: 'hugo',
  playMode: 'battle',
  lastUpdate: daysAgo(45),
  maxRetry: 3,
  metrics: { score: 4.1, ratings: 9, share: 3, view: 48 },
  chapters: [
    {
      name: 'The duel',
      quizz: {
        questions: [
          choiceQuestion(
            'Which figure tells how bright a bulb is?',
            ['Its watts', '*Its lumens', 'Its kelvins'],
            'Lumens measure the light. Watts only tell how much power it draws.',
          ),
          trueOrFalse(
            'A 2700 K bulb gives a warmer light than a 4000 K one.',
            true,
            'The lower the figure, the more golden the light.',
          ),
          choiceQuestion(
            'A lamp is to hang near a shower. What do you check first?',
            ['The size of its socket', 'Its colour rendering', '*Its IP rating'],
            'The IP rating tells how well it keeps water out.',
          ),
          trueOrFalse(
            'Every LED bulb can be dimmed.',
            false,
            'Only those that say so: the others flicker or buzz on a dimmer.',
          ),
        ],
      },
    },
  ],
};
