import type { Gap, Position } from '#/models/quizz/question';
import type { QuestionDraft } from './builders';

/** The items in the right order. */
export const orderQuestion = (title: string, items: readonly string[], explanation: string): QuestionDraft => ({
  type: 'order',
  title,
  explanation,
  choices: items.map((name, value) => ({ value, name })),
});

/** Two answers, each with the cards that belong to it. */
export const swipeCardsQuestion = (
  piles: Readonly<Record<string, readonly string[]>>,
  explanation: string,
): QuestionDraft => ({
  type: 'swipecards',
  explanation,
  swipeCards: {
    choices: Object.keys(piles).map((label, value) => ({ value, label })),
    cards: Object.values(piles).flatMap((names, choice) =>
      names.map((name, index) => ({ _id: `card-${choice}-${index}`, name, choice })),
    ),
  },
});

/** `[right|wrong|wrong]` is a gap with words to pick from, and `{this|or this}` one to type into. */
export function gapFillQuestion(sentence: string, explanation: string): QuestionDraft {
  const gaps: Gap[] = [];
  const text = sentence.replace(/[[{](.*?)[\]}]/g, (marker, list: string) => {
    const tag = `gap-${gaps.length}`;
    const words = list.split('|');
    gaps.push(
      marker.startsWith('[')
        ? { tag, type: 'text', choices: words.map((label, value) => ({ value, label, good: value === 0 })) }
        : { tag, type: 'free-text', freeText: { acceptedAnswers: words.map((value) => ({ value })) } },
    );
    return `$[gap-start](${tag})[gap-end]`;
  });
  return { type: 'gap-fill', explanation, gapFill: { text, gaps } };
}

/** The steps from the lowest to the highest. */
export const scaleQuestion = (
  type: 'evaluation' | 'satisfaction',
  title: string,
  steps: readonly string[],
): QuestionDraft => ({
  type,
  title,
  choices: steps.map((name, index) => ({ value: index + 1, name })),
});

/** A zone of an image map, in hundredths of the picture's side. */
export const zoneAt = (left: number, top: number, width: number, height: number): Position => ({
  left: left / 100,
  top: top / 100,
  width: width / 100,
  height: height / 100,
});
