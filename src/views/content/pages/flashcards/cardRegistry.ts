import type { Id, Maybe } from '#/models/types';

// Lets the lesson's navigation bar see, and turn, the cards of the page above it.

const toggles = createRegistry<() => void>();
const statuses = createRegistry<boolean>();

/** The function that turns a card. */
export const { set: setToggleCards, get: getToggleCards } = toggles;

/** Whether a card has been turned. */
export const { set: setCardStatus, get: getCardStatus } = statuses;

export function resetCardsNotion(notionId: Id) {
  for (const { pages } of [toggles, statuses]) pages.get(notionId)?.clear();
}

export function resetCards() {
  for (const { pages } of [toggles, statuses]) pages.clear();
}

function createRegistry<Data>() {
  const pages = new Map<Maybe<Id>, Map<number, Data>>();
  return {
    pages,
    set({ notionId, cardIdx, data }: { notionId: Maybe<Id>; cardIdx: number; data: Data }) {
      if (notionId && Number.isInteger(cardIdx))
        pages.set(notionId, (pages.get(notionId) ?? new Map()).set(cardIdx, data));
    },
    /** Null when nothing is known of the whole page. */
    get: (notionId: Maybe<Id>, cardIdx: number) => (pages.has(notionId) ? pages.get(notionId)?.get(cardIdx) : null),
  };
}
