import type { Id, IsoDate, Translations, TypedImage } from '#/models/types';

/** A theme under which lessons, tips and tracks are filed. The tree is read as two levels. */
export type Category = {
  readonly _id: Id;
  readonly lang?: string;
  readonly name?: string;
  readonly name_i18n?: Translations;
  /** A root has none. */
  readonly _parentIds?: readonly Id[];
  /** Worked out on the device. It may name a category that has been deleted since. */
  readonly _childIds?: readonly Id[];
  /** A public category has none. */
  readonly _ownerId?: Id;
  readonly disabled?: boolean;
  readonly icons?: readonly TypedImage[];
  readonly svgIcon?: string;
  readonly lastUpdate?: IsoDate;
};

export type Categories = readonly Category[];
