/** What has been typed. It outlasts a failed login, after which the steps start again. */
export type Entries = {
  readonly identifier: string;
  readonly email: string;
  readonly password: string;
  readonly fields: Readonly<Record<string, string>>;
};

export type EntriesProps = { entries: Entries; onChange: (changes: Partial<Entries>) => void };

/** The least time for which the loader of these logins stands. */
export const LOGIN_LOADER_MS = 1000;

/** What the server wants of somebody without a password. */
export type Demands = { readonly askToSecureAccount: boolean; readonly askToValidateCgu: boolean };
