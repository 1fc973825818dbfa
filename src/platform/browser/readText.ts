/** The text of an answer, however long it is. */
export type ReadText = (answer: Response) => Promise<string>;

export declare const readText: ReadText;
