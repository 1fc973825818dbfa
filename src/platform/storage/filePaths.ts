import { Platform } from 'react-native';

const FILE_PREFIX = 'file://';

export const getPathFileName = (path = '') => path.slice(Math.max(path.lastIndexOf('/'), path.lastIndexOf('\\')) + 1);

export const getPathFolder = (path = '') => path.slice(0, Math.max(path.lastIndexOf('/'), 0));

export const getFilePathWithoutPrefix = (path = '') =>
  path.startsWith(FILE_PREFIX) ? path.slice(FILE_PREFIX.length) : path;

export const getFilePathWithPrefix = (path: string) => (path.startsWith(FILE_PREFIX) ? path : FILE_PREFIX + path);

// The services of iOS take a path in either form.
export const getFilePathWithoutPrefixAndroid = (path: string) =>
  Platform.OS === 'ios' ? path : getFilePathWithoutPrefix(path);

export const getFilePathWithPrefixAndroid = (path: string) =>
  Platform.OS === 'ios' ? path : getFilePathWithPrefix(path);

export const getFileNameFromUrl = (url: string) => url.slice(url.lastIndexOf('/') + 1);

export const getFileExtensionFromUrl = (url: string | undefined, fallback = '') =>
  (url?.includes('/') && url.slice(url.lastIndexOf('.') + 1)) || fallback;
