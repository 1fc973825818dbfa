export type PageStyleService = {
  /** The colour of the frame around a field that has the focus. */
  setMainColor(color: string): void;
  /** The language in which a screen reader speaks. */
  setLanguage(code: string): void;
};

export declare const pageStyle: PageStyleService;
