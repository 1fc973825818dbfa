import type { SecureStorageService } from './secureStorage';

export const secureStorage = undefined satisfies SecureStorageService | undefined;
