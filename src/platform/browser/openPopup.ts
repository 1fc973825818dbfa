/** Opens an http or https address in a window of its own, which stays open. Answers false when that is refused. */
export type OpenPopup = (url: string) => boolean;

/** Absent on a device. */
export declare const openPopup: OpenPopup | undefined;
