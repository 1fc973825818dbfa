import type { Page } from '@playwright/test';
import { getLiveQuestions } from '#/models/lessons/lessonQuestions';
import { sessionIdOf, sessions } from '#dev-server/seed/sessions';
import { answer, button, seededLesson } from './support/lesson';
import { drag, middleOf, questionView } from './support/questions';
import { attemptsIn, drawSignature, joinByCode, loseStatuses, openAs, openPhone, press } from './support/sessions';
import { expect, expectAccessible, test } from './support/test';

const SERVICES = /\/(api|socket\.io)\//;

const sees = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

test('a room follows its presenter through reloads and lost networks', { tag: '@wide' }, async ({
  page: presenter,
  browser,
  server,
}) => {
  const [first, second, third] = getLiveQuestions(seededLesson(server, 'springRange'));
  const faults: unknown[] = [];
  const [hugo, lea] = await Promise.all([
    openPhone(browser, server, 'hugo', faults),
    openPhone(browser, server, 'lea', faults),
  ]);

  await test.step('create and join', async () => {
    await openAs(presenter, server, 'camille', '/logged/live-sessions');
    await sees(presenter, 'The spring range: Lyon showroom');
    await expectAccessible(presenter);
    await button(presenter, 'Create a live session').click();
    await presenter.getByPlaceholder('Search for a capsule').fill('spring range');
    await button(presenter, /^The spring range, live/).click();
    server.trouble.on('POST /v1/user/lesson-sessions', { status: 500, times: 1 });
    await button(presenter, 'Start').click();
    await sees(presenter, 'An error occurred');
    await button(presenter, 'Start').click();
    const code = (await presenter.getByText(/^Access code: /).innerText()).slice(-6);
    await joinByCode(hugo, code);
    await sees(presenter, '1 Connected users');
    await sees(hugo, 'Live session will start soon');
  });
  const created = [...sessions(server.db).values()].at(-1)!;
  sessions(server.db).set(created._id, { ...created, isSignedSession: true });

  await test.step('a page, and a latecomer', async () => {
    await press(presenter, 'Play');
    await sees(hugo, /hangs over a table/);
    await press(presenter, 'Next');
    // Not before its countdown is over.
    await expect(questionView(hugo)).toBeFocused();
    await answer(hugo, first!, true);
    await sees(hugo, 'Waiting for other participants');
    await joinByCode(lea, created.code!);
    await expect(questionView(lea)).toBeVisible();
    await answer(lea, first!, false);
    await sees(presenter, '2/2 participants answered');
    await expectAccessible(presenter);
  });

  await test.step('a learner reloads while the connection fails; results and ranking', async () => {
    await hugo.route(SERVICES, (route) => route.abort());
    await hugo.reload();
    await sees(hugo, 'Looking for the live session');
    await hugo.unroute(SERVICES);
    await expect(hugo.getByText('Looking for the live session')).toBeHidden();
    await sees(hugo, 'Waiting for other participants');
    await press(presenter, 'Next');
    await sees(hugo, 'Your selected answer');
    await sees(lea, /50\s?%/);
    await press(presenter, 'Next');
    await sees(lea, 'Hugo Lefort');
    await expectAccessible(lea);
  });

  await test.step('a learner answers without a network, while the presenter reloads and moves on', async () => {
    await press(presenter, 'Next');
    await sees(lea, second!.title!);
    await lea.context().setOffline(true);
    await Promise.all([answer(lea, second!, true), answer(hugo, second!, true)]);
    await presenter.reload();
    for (let step = 0; step < 3; step++) await press(presenter, 'Next');
    await sees(hugo, third!.title!);
    await sees(lea, second!.title!);
    await lea.context().setOffline(false);
    await sees(lea, third!.title!);
    await answer(lea, third!, true);
  });

  await test.step('a pause, and the presenter loses the network', async () => {
    await press(presenter, 'Pause');
    await sees(hugo, 'Session paused.');
    await presenter.context().setOffline(true);
    await sees(presenter, 'Remote disconnected');
    await presenter.context().setOffline(false);
    await press(presenter, 'Play');
    await press(presenter, 'Next');
    await press(presenter, 'Next');
    await sees(hugo, /will soon ask you to sign/);
  });

  await test.step('signatures, and the end', async () => {
    await press(presenter, 'Next');
    await drawSignature(hugo);
    await expectAccessible(hugo);
    await button(hugo, 'Confirm').click();
    await sees(presenter, 'Participants having signed: 1 on 2');
    await press(presenter, 'Next');
    await sees(presenter, /1 out of 2 participants attended/);
    await drawSignature(presenter);
    await button(presenter, 'Confirm').click();
    await sees(presenter, 'The live session is over');
  });

  const recordOf = (person: 'hugo' | 'lea') =>
    attemptsIn(server, created._id, person).map(({ achieved, answers }) => ({
      achieved,
      answered: answers?.filter(({ results }) => results.length > 0).length,
    }));
  await expect.poll(() => recordOf('lea')).toEqual([{ achieved: 100, answered: 3 }]);
  await expect.poll(() => recordOf('hugo')[0]?.achieved).toBe(100);
  await button(hugo, 'Close').last().click();
  await expect(hugo).toHaveURL(/\/logged\/home/);
  await expect.poll(() => sessions(server.db).get(created._id)?.resultData?.users).toBe(1);
  expect(faults).toEqual([]);
  await Promise.all([hugo, lea].map((phone) => phone.context().close()));
});

test('a presenter leads from a phone', { tag: '@narrow' }, async ({ page, server }) => {
  const id = sessionIdOf('range-running');
  sessions(server.db).set(id, { ...sessions(server.db).get(id)!, isSignedSession: false, liveOptions: {} });
  await openAs(page, server, 'camille', '/logged/live-sessions');
  await button(page, /Lyon showroom/).click();
  await sees(page, 'Access code: SPRING');
  await expect(button(page, 'Next')).toBeDisabled();
  await press(page, 'Play');
  await sees(page, 'Question 1/3');
  await expectAccessible(page);

  const handle = button(page, 'View Live session');
  await drag(page, await middleOf(handle), { x: 0, y: 200 });
  await expect(handle).toHaveAttribute('aria-expanded', 'false');
  for (let step = 0; step < 8; step++) await press(page, 'Next');
  const findStatuses = loseStatuses(server);
  await page.waitForTimeout(700);
  await button(page, 'End and quit the live session').click();
  await sees(page, 'An error occurred');
  findStatuses();
  await button(page, 'End and quit the live session').click();

  await expect(page).toHaveURL(/\/logged\/home/);
  await expect
    .poll(() => sessions(server.db).get(id)?.statusData)
    .toMatchObject({ presenterScreen: 'finished', progress: 100 });
});
