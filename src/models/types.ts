/** A record's id on the platform: 24 hexadecimal digits. */
export type Id = string;

/** A moment as ISO 8601 text. Such texts sort in the order of time. */
export type IsoDate = string;

/** The server writes `null` where the device leaves a field out. */
export type Maybe<T> = T | null | undefined;

export type ById<T> = Readonly<Record<Id, T>>;

/** Where a slice's request stands: `null` before the first one. */
export type LoadingStatus = 'loading' | 'loading-success' | 'loading-error' | null;

/** The translations of a text field. They stand beside it, under its name followed by `_i18n`. */
export type Translations<T = string> = readonly { readonly lang: string; readonly value: T }[];

/** One size of an uploaded picture. */
export type TypedImage = {
  readonly type: string;
  readonly url: string;
  readonly size?: number;
  readonly mimetype?: string;
  readonly filename?: string;
  readonly container?: string;
  readonly key?: string;
  readonly _mediaId?: Id;
  /** Set when the picture is still a design of the external design service, with nothing to show. */
  readonly integration?: { readonly canvas?: { readonly designId?: string } };
};

/** The values of an enumeration that is written as a constant object. */
export type ValueOf<Enumeration> = Enumeration[keyof Enumeration];
