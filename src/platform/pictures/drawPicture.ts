import type { PickedImage, PictureOptions } from './imagePicker';
import { getCentreCrop, JPEG_QUALITY, type Size } from './pictureCrop';

/** For browsers only: a picture, or a video's present frame, as the data URL of a JPEG. */
export function drawPicture(source: CanvasImageSource, size: Size, options: PictureOptions): PickedImage {
  const { width, height } = options.cropping ? options : size;
  const crop = getCentreCrop(size, { width, height });
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser cannot draw');
  // What is transparent would turn black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(source, crop.originX, crop.originY, crop.width, crop.height, 0, 0, width, height);
  return { path: canvas.toDataURL('image/jpeg', JPEG_QUALITY), mime: 'image/jpeg', width, height };
}
