export type PageStyleService = {
  /** The colour of the frame around a field that has the focus. */
  setMainColor(color: string): void;
};

export declare const pageStyle: PageStyleService;
