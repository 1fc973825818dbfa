/** The text of an answer, however long it is. */
export type ReadText = (answer: Response) => Promise<string>;

export declare const readText: ReadText;

/** Whether `fetch` keeps an answer back until all of its body is there. */
export declare const FETCH_AWAITS_BODY: boolean;
