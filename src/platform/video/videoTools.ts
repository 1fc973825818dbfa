export type VideoTool = 'ffmpeg' | 'ffprobe';

export type VideoToolsService = {
  /** False in a browser, and in an app that was built without FFmpeg: it offers no video tips. */
  readonly isAvailable: boolean;
  /** Settles once the tool has ended, whatever came of it. A return code above 0 is its failure. */
  run(tool: VideoTool, args: readonly string[]): Promise<{ readonly returnCode: number; readonly output: string }>;
};

export declare const videoTools: VideoToolsService;
