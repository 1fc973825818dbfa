/*
 * Starts an HTTP server on the loopback address that answers the API, media, sockets and, if
 * asked, a web build and test pages. A request passes through the handlers in the order in which
 * they are added, so that order decides who answers. The returned object gives tests the database,
 * the messages sent and the switches for simulated trouble.
 */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import express, { type ErrorRequestHandler, type RequestHandler } from 'express';
import { Server as SocketServer } from 'socket.io';
import { createApi } from './kit/api';
import { createDatabase, type SeedOptions } from './kit/database';
import { HttpError } from './kit/HttpError';
import type { Mail, Sms } from './kit/platform';
import { tokens } from './kit/tokens';
import { createTrouble } from './kit/trouble';
import { mountResources } from './mountResources';
import { seedHalden } from './seed/halden';

export type DevServerOptions = SeedOptions & {
  /** A free one by default. */
  readonly port?: number;
  /** A web build to serve at the same address. */
  readonly webRoot?: string;
  /** A folder of pages for browser tests, served under "/test-pages". */
  readonly testPages?: string;
  readonly onMail?: (mail: Mail) => void;
  readonly onSms?: (sms: Sms) => void;
};

export type DevServer = Awaited<ReturnType<typeof startDevServer>>;

/**
 * Port 0 lets the system pick a free port, so several servers can run side by side; the real one
 * is read back once listening.
 */
export async function startDevServer({
  port = 0,
  webRoot,
  testPages,
  onMail,
  onSms,
  ...seedOptions
}: DevServerOptions = {}) {
  // Without ETags, a repeated API request gets its full body rather than a 304.
  const app = express().set('etag', false);
  const http = createServer(app);
  // Socket.IO answers its own requests before Express sees them, so it needs its own CORS setting.
  const io = new SocketServer(http, { serveClient: false, cors: { origin: LOOPBACK_ORIGIN, credentials: true } });
  const db = createDatabase(seedOptions);
  const { trouble, middleware } = createTrouble();
  const mails: Mail[] = [];
  const smsSent: Sms[] = [];
  if (seedOptions.withHalden) seedHalden(db);
  const router = express.Router();

  // Comes first so that error answers carry the headers too, and preflights end before any
  // simulated trouble.
  app.use(allowLoopbackOrigins);
  // The router is still empty here. Routes added to it later nevertheless run before
  // answerNotFound, which keeps unknown API paths from reaching the web build's page.
  app.use(
    '/api',
    express.json({ limit: '20mb' }),
    express.urlencoded({ extended: true }),
    middleware,
    router,
    answerNotFound,
  );
  mountResources({
    db,
    app,
    io,
    trouble: middleware,
    api: createApi(router, db),
    // Recorded before the callback runs, so a listener already finds the mail in the list.
    sendMail: (mail) => {
      mails.push(mail);
      onMail?.(mail);
    },
    sendSms: (sms) => {
      smsSent.push(sms);
      onSms?.(sms);
    },
  });
  app.use('/media', express.static(path.join(__dirname, 'media')), answerNotFound);
  if (testPages) app.use('/test-pages', express.static(testPages));
  if (webRoot) {
    app.use(express.static(webRoot));
    // The page in the place of a missing script would stay blank.
    app.use(['/_expo', '/assets'], answerNotFound);
    // Lets the app handle its own paths after a reload. It matches any GET, so it must follow the
    // other routes.
    app.get('/{*route}', (_request, response) => response.sendFile('index.html', { root: webRoot }));
  }
  // Express hands an error only to handlers added after the one that failed.
  app.use(answerError);

  // Rejects if the server emits an error first, for instance because the port is taken.
  await once(http.listen(port, '127.0.0.1'), 'listening');

  return {
    url: `http://127.0.0.1:${(http.address() as AddressInfo).port}`,
    db,
    io,
    trouble,
    mails,
    smsSent,
    expireTokens: () => tokens(db).clear(),
    // Closing Socket.IO also closes the HTTP server, which waits for open connections. They are
    // cut before the await, or it could hang.
    async close() {
      const closed = io.close();
      http.closeAllConnections();
      await closed;
    },
  };
}

const LOOPBACK_ORIGIN = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** With fast reload, the app comes from the bundler's port. */
const allowLoopbackOrigins: RequestHandler = (request, response, next) => {
  const origin = request.get('origin');
  if (origin && LOOPBACK_ORIGIN.test(origin)) {
    response.set({
      'access-control-allow-origin': origin,
      'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
      'access-control-allow-headers': request.get('access-control-request-headers') ?? '',
    });
  }
  // Preflights end here for any origin; without the headers above, the browser refuses the actual
  // request.
  if (request.method === 'OPTIONS') response.status(204).end();
  else next();
};

const answerNotFound: RequestHandler = (_request, response) => {
  response.status(404).json({ message: 'No such route' });
};

/**
 * Express recognises an error handler by its four parameters, so the unused one must stay. Errors
 * with a status, such as 413 for a body above 20 MB, keep it; others are logged and become 500.
 */
const answerError: ErrorRequestHandler = (error, _request, response, _next) => {
  if (error instanceof HttpError) return void response.status(error.status).json(error.body);
  if (!error.status) console.error(error);
  response.status(error.status ?? 500).json({ message: error.message });
};
