import type { Id, IsoDate, Translations, TypedImage } from '#/models/types';

/** A badge or a certificate that the organisation offers. */
export type BadgeRule = {
  readonly _id: Id;
  /** "certification" marks a certificate. */
  readonly type?: string;
  /** What earns it: "certifCapsule" for one lesson's certificate, or a kind such as "pointsWon1000". */
  readonly ruleType?: string;
  readonly name?: string;
  readonly name_i18n?: Translations;
  readonly description?: string;
  readonly description_i18n?: Translations;
  readonly images?: readonly TypedImage[];
  /** The look of the badge before it is won. */
  readonly imagesDisabled?: readonly TypedImage[];
  readonly svgIcon?: string;
  readonly svgIconHidden?: string;
  readonly lastDate?: IsoDate;
};

/** A badge that a user has won. Its `_id` is its own; `_badgeId` is that of its rule. */
export type WonBadge = BadgeRule & {
  readonly _badgeId?: Id;
  /** The server knows that the user has seen it. */
  readonly acknowledged?: boolean;
};
