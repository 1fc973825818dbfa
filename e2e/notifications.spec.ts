import type { Route } from '@playwright/test';
import { seedId } from '#dev-server/kit/ids';
import { battles } from '#dev-server/seed/battles';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { discussions } from '#dev-server/seed/discussions';
import { GROUP_IDS } from '#dev-server/seed/groups';
import { lessons } from '#dev-server/seed/lessons';
import { notifications } from '#dev-server/seed/notifications';
import { tipCidOf, tipIdOf } from '#dev-server/seed/tips';
import { TRACK_IDS } from '#dev-server/seed/tracks';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { button, expectStartPageOf, heading, openAs } from './support/home';
import { chooseInMenu } from './support/menu';
import { expect, expectAccessible, test } from './support/test';

const CENTRE = '/logged/notifications';

test('every kind of notification leads to its page', { tag: '@wide' }, async ({ page, server }) => {
  // A drill needs the chapters of an achieved lesson, which only a private one brings along.
  Object.assign(lessons(server.db).get(lessonIdOf('phishing'))!, {
    private: true,
    _accessingUserGroupIds: [GROUP_IDS.everyone],
  });
  const battleId = notifications(server.db)
    .get(DEMO_USER_ID)!
    .find(({ data }) => data?.battleId)!.data!.battleId!;
  const battleLesson = Object.assign(lessons(server.db).get(battles(server.db).get(battleId)!._lessonId)!, {
    playMode: 'battle',
  });
  const timelineActionCommonId = tipIdOf('silence');
  const thread = [...discussions(server.db).values()].find(
    (one) => one.timelineActionCommonId === timelineActionCommonId,
  )!;
  notifications(server.db)
    .get(DEMO_USER_ID)!
    .push({
      _id: seedId('answer'),
      body: 'An answer in the feed',
      destination: { type: 'discussion-timeline-comment' },
      data: { timelineActionCommonId, _discussionId: thread._id },
    });
  await openAs(page, server, CENTRE);
  await button(page, /Follow this discussion|Stop following/)
    .first()
    .click();
  await expect(page.getByText(/receive notifications from this discussion/)).toBeVisible();
  await expectAccessible(page);

  for (const [text, address] of [
    ['"Safe at work" is recommended', TRACK_IDS.safety],
    ['one minute at the help desk', lessonIdOf('helpDesk')],
    ['@Inès Moreau commented on [Welcome to Dornel]', lessonIdOf('welcome')],
    ['An answer in the feed', `timeline.*${thread._id}.*${timelineActionCommonId}`],
    ['a tip on silence', tipCidOf('silence')],
    ['has left the Sales team', 'team'],
    ['Two minutes of questions', 'memori'],
    ['has just passed you', 'ranking'],
    ['have shared new tips', 'flux|feed'],
    ['challenges you to a battle', battleLesson._id],
  ] as const) {
    await button(page, text).click();
    await expect(page).toHaveURL(new RegExp(address, 'i'));
    await (address === 'ranking' || address === 'flux|feed' ? chooseInMenu(page, 'Notifications') : page.goBack());
  }
});

test('a lesson is fetched first, may be gone, and never pulls the learner back', { tag: '@narrow' }, async ({
  page,
  server,
}) => {
  const [late, gone, slow] = [seedId('late'), seedId('gone'), seedId('slow')];
  const pointAt = (body: string, destinationId: string) => ({
    _id: destinationId,
    body,
    destination: { type: 'lesson', destinationId },
  });
  notifications(server.db).get(DEMO_USER_ID)!.push(pointAt('Late', late), pointAt('Gone', gone), pointAt('Slow', slow));
  server.trouble.on('notification-history', { status: 500, times: 2 });
  await openAs(page, server, CENTRE);
  await expect(button(page, 'Retry')).toBeVisible();
  await expect(page.getByText("You don't have any notifications")).toHaveCount(0);
  server.trouble.clear();
  await button(page, 'Retry').click();

  await page.getByRole('button', { name: 'Gone', exact: true }).click();
  await expect(page.getByText('Oops! This content is not available')).toBeVisible();

  for (const _id of [late, slow])
    lessons(server.db).set(_id, { ...lessons(server.db).get(lessonIdOf('fire'))!, _id, _accessingTrackIds: [] });
  let request: Route | undefined;
  await page.route(new RegExp(slow), (route) => {
    request = route;
  });
  await button(page, 'Slow').click();
  await expect.poll(() => request).toBeDefined();
  await button(page, 'is recommended to you').click();
  await expect(heading(page, 'On screen')).toBeVisible();
  await Promise.all([page.waitForResponse(new RegExp(slow)), request!.continue()]);
  await expect(heading(page, 'On screen')).toBeVisible();

  await page.goBack();
  await page.getByRole('button', { name: 'Late', exact: true }).click();
  await expectStartPageOf(page, late);
});
