export type AnnouncerService = {
  /** The platform itself reads out what appears in an element with a live role. */
  readonly isBuiltIn: boolean;
  /** Has a screen reader say the text, behind what it is saying. */
  announce(text: string): void;
};

export declare const announcer: AnnouncerService;
