/** Where the store is kept between launches. A write replaces the entry whole, or not at all. */
export type StateStorageService = {
  read(key: string): Promise<string | undefined>;
  /** Writes take effect in the order of their calls. A long text comes in parts, which a browser needn't join. */
  write(key: string, ...text: readonly string[]): Promise<void>;
};

export declare const stateStorage: StateStorageService;
