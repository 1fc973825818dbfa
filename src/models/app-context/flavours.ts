/** The flavours that serve several organisations, and so forget theirs at logout. */
export const MULTI_ACCOUNT_APP_FLAVORS = {
  PREPRO: 'kelvora-prepro',
  TRAINING: 'kelvora-training',
  ALPHA: 'kelvora-kelvoraalpha',
  BETA: 'kelvora-kelvorabeta',
  RC: 'kelvora-kelvorarc',
} as const;

export const MULTI_ACCOUNT_APP_FLAVORS_SET: ReadonlySet<string | undefined> = new Set(
  Object.values(MULTI_ACCOUNT_APP_FLAVORS),
);

export const isMultiAccountApp = (flavour: string | undefined) => MULTI_ACCOUNT_APP_FLAVORS_SET.has(flavour);
