import { drawPicture } from './drawPicture';
import type { ImagePickerService } from './imagePicker';

export const imagePicker = {
  async openPicker(options) {
    const file = await chooseFile();
    if (!file) return undefined;
    const picture = await createImageBitmap(file);
    const picked = drawPicture(picture, picture, options);
    picture.close();
    return picked;
  },
} satisfies ImagePickerService;

const chooseFile = () =>
  new Promise<File | undefined>((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*', hidden: true });
    const finish = () => {
      resolve(input.files?.[0]);
      input.remove();
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Some browsers say nothing of an input that is not in the page.
    document.body.append(input);
    input.click();
  });
