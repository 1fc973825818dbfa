/** An organisation's terms of use, in one language. */
export type Terms = {
  /** The text shown on screen. */
  readonly cguContent?: string;
  /** The address of the full terms. */
  readonly cguUrl?: string;
  readonly policyUrl?: string;
  readonly cguVersion?: number;
  /** The document needs no ticked box. */
  readonly cguAreReadOnly?: boolean;
  readonly policyAreReadOnly?: boolean;
};
