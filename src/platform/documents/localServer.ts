/** One file server, which only this device can reach. Its calls take effect in their order. */
export type LocalServerService = {
  /** Stops the one that runs first. `folder` is a path as the file system service writes them. */
  start(folder: string, port: number): Promise<void>;
  stop(): Promise<void>;
};

export declare const localServer: LocalServerService;
