import type { LocalServerService } from '#/platform/documents/localServer';

/** What is being served, if anything. */
export const served: { current?: { readonly folder: string; readonly port: number } } = {};

export const localServer = {
  async start(folder, port) {
    served.current = { folder, port };
  },
  async stop() {
    served.current = undefined;
  },
} satisfies LocalServerService;
