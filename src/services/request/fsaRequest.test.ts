import { firstValueFrom, lastValueFrom } from 'rxjs';
import type { AppDispatch } from '#/core/store/types';
import { startSignedInApp } from '#test/testApp';
import { apiRequest, type RequestDescription } from './apiRequest';
import { fsaRequest } from './fsaRequest';
import { path } from './path';

async function setUp(options?: Parameters<typeof startSignedInApp>[0]) {
  const app = await startSignedInApp(options);
  const types: string[] = [];
  const dispatch = ((action: { type: string }) => {
    types.push(action.type);
    return app.store.dispatch(action);
  }) as AppDispatch;
  const request = (description: Partial<RequestDescription> = {}) =>
    fsaRequest(dispatch, app.store.getState, apiRequest({ scope: 'user', path: path`/ping`, ...description }), 'PING');
  return { ...app, types, request };
}

it('starts once, and sends again on each subscription', async () => {
  const { server, types, request } = await setUp();
  server.trouble.on('/ping', { status: 200, body: { pong: true } });

  const ping = request();
  expect(server.trouble.requests).toHaveLength(0);
  await firstValueFrom(ping);

  expect((await lastValueFrom(ping)).body).toEqual({ pong: true });
  expect(types).toEqual(['PING', 'PING_RESOLVED', 'PING_RESOLVED']);
});
