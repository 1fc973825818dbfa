import { NativeModules } from 'react-native';
import type { VideoToolsService } from './videoTools';

// The library throws on loading where its native half is not linked: see `withVideoTools.js`.
const kit: typeof import('ffmpeg-kit-react-native') | undefined = NativeModules.FFmpegKitReactNativeModule
  ? require('ffmpeg-kit-react-native')
  : undefined;

// Each line would cross over to JavaScript. What a tool has printed is read when it has ended.
kit?.FFmpegKitConfig.disableLogs().catch(() => {});

export const videoTools = {
  isAvailable: kit !== undefined,
  async run(tool, args) {
    if (!kit) throw new Error('This app was built without FFmpeg');
    const runner = tool === 'ffmpeg' ? kit.FFmpegKit : kit.FFprobeKit;
    const session = await runner.executeWithArguments([...args]);
    // A session that could not even start has no code.
    const returnCode = (await session.getReturnCode())?.getValue() ?? 1;
    return { returnCode, output: await session.getOutput() };
  },
} satisfies VideoToolsService;
