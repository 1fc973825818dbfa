import type { PermissionResponse } from 'expo';
import { Camera } from 'expo-camera';
import { getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Linking, Platform } from 'react-native';
import type { Permission, PermissionResult, PermissionService } from './permissions';

type Question = () => Promise<PermissionResponse>;

const QUESTIONS: Record<Permission, { check: Question; request: Question } | undefined> = {
  camera: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  microphone: { check: Camera.getMicrophonePermissionsAsync, request: Camera.requestMicrophonePermissionsAsync },
  mediaLibrary: { check: getMediaLibraryPermissionsAsync, request: requestMediaLibraryPermissionsAsync },
  appTrackingTransparency: Platform.select({
    ios: { check: getTrackingPermissionsAsync, request: requestTrackingPermissionsAsync },
  }),
};

export const permissionService = {
  check: (permission) => ask(QUESTIONS[permission]?.check),
  request: (permission) => ask(QUESTIONS[permission]?.request),
  openSettings: () => Linking.openSettings(),
} satisfies PermissionService;

async function ask(question: Question | undefined): Promise<PermissionResult> {
  if (!question) return 'unavailable';
  const { granted, canAskAgain } = await question();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
