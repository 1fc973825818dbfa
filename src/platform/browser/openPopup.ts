/** Opens an http or https address in a window of its own. The result closes it; without one, it was refused. */
export type OpenPopup = (url: string) => (() => void) | undefined;

/** Absent on a device. */
export declare const openPopup: OpenPopup | undefined;
