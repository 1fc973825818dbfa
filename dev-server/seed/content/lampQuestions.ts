/*
 * Keeps ready-made question drafts about a lamp under fixed names, so that a lesson can pick the
 * ones it wants. `satisfies` checks each against `QuestionDraft` without widening the object, so a
 * misspelt name fails to compile. Some drafts come from helpers that take a compact notation:
 * steps are listed in their right order, and in the bracketed gaps the right word comes first.
 * `buildQuizz` later adds ids to questions and choices only. Accepted answers therefore keep the
 * form they have here, with an `_id` in the image map and none in the free text.
 */
import { picture } from '../pictures';
import type { QuestionDraft } from './builders';
import { gapFillQuestion, orderQuestion, swipeCardsQuestion, zoneAt } from './questionBuilders';

/**
 * Both accepted names, "base" and "foot", refer to this one object, so they always mark the same
 * zone. It stands above the questions because they read it while the module loads.
 */
const BASE = zoneAt(43, 75, 32, 12);

/** One question of each type that has more to it than picking a choice. */
export const LAMP_QUESTIONS = {
  swipeCards: swipeCardsQuestion(
    {
      'Mend it at the counter': ['The bulb has gone', 'The shade is dented', 'The arm droops'],
      'Send it to the workshop': ['The cable is frayed', 'The lamp smells of burning'],
    },
    'Bulbs, shades and joints are yours. Whatever carries the current goes to the workshop.',
  ),
  order: orderQuestion(
    'Put the steps of changing a bulb in order.',
    ['Unplug the lamp', 'Let the bulb cool', 'Unscrew the old bulb', 'Screw in the new one', 'Plug in and test'],
    'A switch may cut only one of the two wires, so the plug always comes out first.',
  ),
  words: gapFillQuestion(
    'The brightness of a bulb is given in [lumens|watts|kelvins], and the colour of its light in [kelvins|volts|lumens].',
    'Watts say only what a bulb consumes.',
  ),
  typedWords: gapFillQuestion(
    'Before you open a lamp, pull out its {plug}. Then wait until the {bulb|light bulb} is cold.',
    'Five minutes are enough, even for a halogen bulb.',
  ),
  imageMap: {
    type: 'image-map',
    title: 'Tap the two parts that you may replace, and name the marked one.',
    explanation: 'The shade and the bulb come off by hand. The switch and the plug are for the workshop.',
    icons: picture('figures/deskLamp'),
    allowedAttempt: 3,
    choices: [
      { value: 0, name: 'Shade', good: true, position: zoneAt(13, 14, 31, 16) },
      { value: 1, name: 'Bulb', good: true, position: zoneAt(21, 30.5, 16, 12) },
      { value: 2, name: 'Plug', good: false, position: zoneAt(84, 50, 13, 13) },
      { value: 3, name: 'Switch', good: false, position: zoneAt(84, 66, 12, 12) },
    ],
    freeText: { acceptedAnswers: ['base', 'foot'].map((value) => ({ _id: value, value, position: BASE })) },
  },
  number: {
    type: 'free-number',
    title: 'How bright must an LED bulb be to replace an old 60-watt one?',
    explanation: 'About 800 lumens, for which an LED needs only 8 or 9 watts.',
    freeNumber: { value: 800, validationRange: 50, label: 'lumens' },
  },
  text: {
    type: 'free-text',
    title: 'What is the code of the large screw cap, 27 mm across?',
    explanation: 'E stands for the screw, and the number for its width. The small one is E14.',
    freeText: { label: 'A letter and two digits', acceptedAnswers: [{ value: 'E27' }, { value: 'E 27' }] },
  },
} satisfies Record<string, QuestionDraft>;
