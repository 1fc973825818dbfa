import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import type { ImagePickerService, PickedImage, PictureOptions } from './imagePicker';
import { getCentreCrop, JPEG_QUALITY } from './pictureCrop';

export const imagePicker = {
  openPicker: async (options) => toPickedImage(await launchImageLibraryAsync(toPickerOptions(options)), options),
  async openCamera(options) {
    const { granted } = await requestCameraPermissionsAsync();
    return granted ? toPickedImage(await launchCameraAsync(toPickerOptions(options)), options) : undefined;
  },
} satisfies ImagePickerService;

const toPickerOptions = ({ width, height, cropping }: PictureOptions): ImagePickerOptions => ({
  mediaTypes: 'images',
  // The editor of ios cuts squares only.
  allowsEditing: Boolean(cropping) && (Platform.OS === 'android' || width === height),
  aspect: [width, height],
});

async function toPickedImage({ assets }: ImagePickerResult, options: PictureOptions): Promise<PickedImage | undefined> {
  const asset = assets?.[0];
  if (!asset) return undefined;
  if (!options.cropping) return { path: asset.uri, mime: asset.mimeType, width: asset.width, height: asset.height };

  // The picker's own figures may be 0, or those from before the picture was turned upright.
  const upright = await ImageManipulator.manipulate(asset.uri).renderAsync();
  const cropped = await ImageManipulator.manipulate(upright)
    .crop(getCentreCrop(upright, options))
    .resize({ width: options.width, height: options.height })
    .renderAsync();
  const { uri, width, height } = await cropped.saveAsync({ format: SaveFormat.JPEG, compress: JPEG_QUALITY });
  upright.release();
  cropped.release();
  return { path: uri, mime: 'image/jpeg', width, height };
}
