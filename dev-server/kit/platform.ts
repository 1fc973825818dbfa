import type { Express, RequestHandler } from 'express';
import type { Server as SocketServer } from 'socket.io';
import type { Api } from './api';
import type { Database } from './database';

/** What a resource is mounted on. */
export type Platform = {
  readonly db: Database;
  readonly api: Api;
  /** For what is not the JSON API: pages behind mailed links, the storage's uploads. */
  readonly app: Express;
  readonly io: SocketServer;
  /** Lets a test disturb a route of `app`. Those of `api` have it. */
  readonly trouble: RequestHandler;
  readonly sendMail: (mail: Mail) => void;
  readonly sendSms: (sms: Sms) => void;
};

export type Sms = { readonly to: string; readonly code: string };

export type Mail = { readonly to: string; readonly subject: string; readonly link: string };
