import type { Size } from './pictureCrop';

/** With `cropping`, the picture comes back as a JPEG of this size. */
export type PictureOptions = Size & {
  readonly cropping?: boolean;
  /** For a picker with screens and a storage of its own: its language, and the folder for what is picked. */
  readonly lang?: string;
  readonly path?: string;
};

export type PickedImage = Partial<Size> & {
  /** A file on a device, a data URL in a browser. */
  readonly path: string;
  readonly mime?: string;
  /** Of a picture that is in the storage already. */
  readonly url?: string;
};

/** Both give nothing when the user gives up, and fail on a picture that can't be read. */
export type ImagePickerService = {
  /** In a browser, call it within the press. */
  openPicker(options: PictureOptions): Promise<PickedImage | undefined>;
  /** The system's camera. A browser has none: it shows a `WebCamera`. */
  openCamera?: (options: PictureOptions) => Promise<PickedImage | undefined>;
};

export declare const imagePicker: ImagePickerService;
