import type { ImagePickerService, PickedImage } from '#/platform/pictures/imagePicker';

/** What the user will pick or take. Without a picture, they give up. */
export const devicePictures: { library?: PickedImage; camera?: PickedImage } = {};

export const imagePicker = {
  openPicker: async () => devicePictures.library,
  openCamera: async () => devicePictures.camera,
} satisfies ImagePickerService;
