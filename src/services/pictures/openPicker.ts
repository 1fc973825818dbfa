import { Platform } from 'react-native';
import { getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import { getPreferedLocale } from '#/models/language/selectors';
import { getUserId } from '#/models/user/selectors';
import { imagePicker, type PickedImage, type PictureOptions } from '#/platform/pictures/imagePicker';
import type { Thunk } from '#/store/types';

/** Nothing when the user gives up. In a browser, `path` is taken as a folder of the user's own. */
export const openPicker =
  (options: PictureOptions): Thunk<Promise<PickedImage | undefined>> =>
  (_dispatch, getState) => {
    if (Platform.OS !== 'web') return imagePicker.openPicker(options);
    const state = getState();
    const path = `${getCurrentOwnerMemberId(state)}/${getUserId(state)}/${options.path ?? ''}`;
    return imagePicker.openPicker({ ...options, lang: getPreferedLocale(state), path });
  };
