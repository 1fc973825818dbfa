type Row = { isChosen: boolean; votes: number; index: number; nbAnswers: number };

/** What stands above an answer to a question tip, by its place among the sorted answers. Most have nothing. */
export function getAnswerLabel({ isChosen, votes, index, nbAnswers }: Row) {
  if (isChosen) return { key: 'global-user:comment.theMostUsedAnswer', count: nbAnswers } as const;
  if (index === 1) return { key: 'global-user:comment.otherAnswers', count: nbAnswers - 1 } as const;
  if (index > 1) return undefined;
  const key = votes === 0 ? 'global-user:comment.theMostRecentAnswer' : 'global-user:comment.theMostRatedAnswer';
  return { key, count: nbAnswers } as const;
}
