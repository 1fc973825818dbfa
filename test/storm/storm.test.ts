import { randomBytes } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import { KINDS as LOOP_KINDS } from '#/services/sync/kinds';
import { syncTempData } from '#/services/sync/synchronisation';
import { uploadWaitingFiles } from '#/services/tips/uploads/startTipUploadProcess';
import type { DevServer } from '#dev-server/startDevServer';
import { crashReports } from '#test/platform/crashReporter';
import { browser } from '#test/platform/tabs';
import { startServer } from '#test/testApp';
import { type Device, startDevice } from './device';
import { findFaults } from './findFaults';
import { createLedger, type Kind, type Ledger } from './kind';
import * as discussions from './kinds/discussions';
import * as others from './kinds/others';
import { archives, attempts, battleProgress, battles } from './kinds/progress';
import * as tips from './kinds/tips';
import { createRandom } from './random';
import { startWeather } from './weather';
import { buildWorld, withdraw } from './world';

/** A seed replays the draws of the learner and of the weather. How they interleave is up to the machine. */
const SEED = process.env.STORM_SEED || randomBytes(4).toString('hex');

const RECORD_COUNT = 500;

const KINDS: Record<string, Kind> = { attempts, archives, battles, battleProgress, ...tips, ...discussions, ...others };

/** Most can go wrong with the records that change while they are under way, so those come up more often. */
const CHANGING = [attempts, attempts, battleProgress, tips.ownTips, tips.viewings, tips.moods, discussions.comments];
const HABITS = [...Object.values(KINDS), ...CHANGING, ...CHANGING];

it.each([
  ['a phone', false],
  ['a browser', true],
])(`%s loses nothing, repeats nothing and keeps only what is refused (STORM_SEED=${SEED})`, async (_, isBrowser) => {
  browser.isOn = isBrowser;
  // What the loop sends must also be made here: see `kinds/`.
  expect(Object.keys(KINDS)).toHaveLength(LOOP_KINDS.length);
  const server = await startServer();
  buildWorld(server);
  const device = await startDevice(server);
  withdraw(server);

  const ledger = await liveThroughStorm(server, device).finally(device.stopSession);
  await device.finish(uploadWaitingFiles());
  // A reply waits a pass for its discussion, and progress for its battle.
  for (let pass = 0; pass < 2; pass++) await device.finish(syncTempData());
  await device.relaunch();

  const state = device.getStore().getState();
  const faults = Object.entries(KINDS).flatMap(([name, kind]) =>
    findFaults(kind, ledger, server.db, state).map((fault) => `${name}: ${fault}`),
  );
  expect(faults).toEqual([]);
  expect([state.unsentWork, crashReports]).toEqual([[], []]);
});

async function liveThroughStorm(server: DevServer, device: Device): Promise<Ledger> {
  const random = createRandom(`${SEED}:learner`);
  const weather = startWeather(server.trouble, createRandom(`${SEED}:weather`));
  const ledger = createLedger();
  let steps = 0;
  const make = (kind: Kind, isDoomed: boolean) => {
    const { dispatch, getState } = device.getStore();
    kind.make({ dispatch, getState, run: device.run, random, ledger, isDoomed, word: `word${steps++}` });
  };

  device.startSession();
  // Each outbox begins with a record that the server refuses for good.
  for (const kind of Object.values(KINDS)) make(kind, true);

  const expiryStep = 200 + random.below(400);
  let hasSignedInAgain = false;
  while (ledger.count() < RECORD_COUNT || !hasSignedInAgain || !device.isSignedIn()) {
    await sleep(2 + random.below(16));
    if (!device.isSignedIn()) {
      await (random.chance(0.5) ? device.relaunch() : device.stopSession());
      device.startSession();
      hasSignedInAgain = true;
    }

    make(random.pick(HABITS), random.chance(0.02));
    if (steps === expiryStep) server.expireTokens();
    if (random.chance(0.04)) weather.turn();
    if (random.chance(0.04)) device.refresh();
    if (steps % 130 === 0) await device.relaunch();
    else if (steps % 130 === 65 && device.isSignedIn()) await device.chooseOrganisationAgain();
    else continue;
    if (device.isSignedIn()) device.startSession();
  }

  weather.clear();
  return ledger;
}
