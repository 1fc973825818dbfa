import type { VideoPickerService } from './videoPicker';

export const videoPicker = {
  openPicker: () => Promise.reject(new Error('A browser imports no videos')),
} satisfies VideoPickerService;
