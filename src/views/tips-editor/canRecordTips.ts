import { videoTools } from '#/platform/video/videoTools';

/** Where there is no tool to cut video with, video tips are edited, but none is begun. */
export const canRecordTips = videoTools.isAvailable;
