/** `duration` is in milliseconds, and left out where the system could not tell. */
export type PickedVideo = { readonly path: string; readonly duration?: number };

export type VideoPickerService = {
  /** The device's library. Gives nothing when the user gives up, and the file as it is: it is not encoded again. */
  openPicker(): Promise<PickedVideo | undefined>;
};

export declare const videoPicker: VideoPickerService;
