/** A rate in whole percent, or a dash where there is none. */
export const formatRate = (rate: number | null | undefined) =>
  typeof rate === 'number' ? `${Math.round(rate)}%` : '-';
