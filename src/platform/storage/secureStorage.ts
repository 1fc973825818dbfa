export type SecureStorageService = {
  read(key: string): Promise<string | undefined>;
  write(key: string, text: string): Promise<void>;
};

/** The device's keychain. A browser has none. */
export declare const secureStorage: SecureStorageService | undefined;
