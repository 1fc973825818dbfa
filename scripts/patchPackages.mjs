import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { fail, root } from './lib/run.mjs';

// Runs after each installation. A correction goes once a version that holds it fits the rest.

/** Each text is replaced wherever it stands in its file. */
const CORRECTIONS = [
  {
    // Android's answer to a document with a password. Uncaught, it ends the app.
    file: 'react-native-pdf-renderer/android/src/main/java/com/github/douglasjunior/reactNativePdfRenderer/PdfRendererViewManagerImpl.java',
    text: 'catch (IOException e)',
    corrected: 'catch (IOException | SecurityException e)',
  },
  {
    // Android's sessions without an id count as one and the same: with a second podcast, its player crashed the app.
    // Fixed in version 58. Until then package.json has it built from source, not taken as a binary.
    file: 'expo-audio/android/src/main/java/expo/modules/audio/service/AudioControlsService.kt',
    text: 'MediaSession.Builder(context, sessionPlayer)\n',
    corrected: 'MediaSession.Builder(context, sessionPlayer).setId("LockScreen_" + player.hashCode())\n',
  },
  {
    // Android's view lets every page use the camera and the microphone, unasked, once the app itself may.
    // Only SCORM packages may, which the device serves itself.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    text: '            String androidPermission = null;\n',
    corrected: `            String androidPermission = null;
            boolean isCapture = requestedResource.equals(PermissionRequest.RESOURCE_AUDIO_CAPTURE)
                || requestedResource.equals(PermissionRequest.RESOURCE_VIDEO_CAPTURE);
            if (isCapture && !"localhost".equals(request.getOrigin().getHost())) continue;
`,
  },
  {
    // In a browser, the Tab key never again reached a button that had opened a modal.
    file: 'react-native-web/dist/exports/UIManager/index.js',
    text: '  A: true,\n',
    corrected: '  A: true,\n  BUTTON: true,\n',
  },
];

for (const { file, text, corrected } of CORRECTIONS) {
  const full = path.join(root, 'node_modules', file);
  const source = existsSync(full) ? readFileSync(full, 'utf8') : '';
  if (source.includes(corrected)) continue;
  if (!source.includes(text)) fail(`${file} has changed: see scripts/patchPackages.mjs`);
  // Other installations may share the file.
  writeFileSync(`${full}.new`, source.replaceAll(text, corrected));
  renameSync(`${full}.new`, full);
}
