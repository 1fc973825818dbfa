import type { PickedVideo, VideoPickerService } from '#/platform/pictures/videoPicker';

/** What the user will choose. Without a video, they give up; an error is the picker's failure. */
export const deviceVideos: { library?: PickedVideo | Error } = {};

export const videoPicker = {
  async openPicker() {
    if (deviceVideos.library instanceof Error) throw deviceVideos.library;
    return deviceVideos.library;
  },
} satisfies VideoPickerService;
