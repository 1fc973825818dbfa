import { lastValueFrom } from 'rxjs';
import type { UrlLaunchParams } from '#/models/launch/appCreationParams';
import { markFirstScreenShown } from '#/platform/firstScreen';
import { startAnalytics } from '#/platform/reporting/analytics';
import { saveAppParams } from '#/services/launch/actions';
import { configFor, startSignedInApp } from '#test/testApp';
import * as trackers from './trackers';

const mockEvents: unknown[] = [];
jest.mock('#/platform/reporting/analytics', () => ({
  startAnalytics: jest.fn(async () => ({ logEvent: (...event: unknown[]) => mockEvents.push(event) })),
}));

async function start(analyticsApiKey: string | undefined, urlLaunchParams?: UrlLaunchParams) {
  const { store, server } = await startSignedInApp();
  store.dispatch(saveAppParams({ appConfig: { ...configFor(server), analyticsApiKey }, urlLaunchParams }));
  markFirstScreenShown();
  await lastValueFrom(store.dispatch(trackers.init()));
  return store;
}

it('stays off without a key, and in a standalone launch', async () => {
  await start(undefined);
  await start('key', { integrationType: 'sco-track-standalone' });
  expect(startAnalytics).not.toHaveBeenCalled();
});

it('counts the time on a screen and on an account, but not the time in the background', async () => {
  const { dispatch, getState } = await start('key');
  const ownerId = getState().appContextNatif._ownerMemberId;
  jest.useFakeTimers();

  dispatch(trackers.setTrackersAfterAppIsActive());
  trackers.setCurrentScreen('B');
  jest.advanceTimersByTime(2000);
  dispatch(trackers.logDataBeforeAppGoesToInactiveState());
  jest.advanceTimersByTime(60_000);
  dispatch(trackers.setTrackersAfterAppIsActive());
  jest.advanceTimersByTime(500);
  dispatch(trackers.setNavigationChangeEvent({ previousScreen: 'B', currentScreen: 'C' }));
  await jest.advanceTimersByTimeAsync(0);
  jest.useRealTimers();

  expect(mockEvents).toEqual([
    ['Kelvora-App-Time-On-Account', { timeInMs: 2000, ownerId }],
    ['Kelvora-App-Time-On-Screen', { screen: 'B', timeInMs: 2000 }],
    ['Kelvora-App-Time-On-Screen', { screen: 'B', timeInMs: 500 }],
    ['Kelvora-App-Navigation-Change', { previousScreen: 'B', currentScreen: 'C' }],
  ]);
});
