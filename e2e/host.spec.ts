import { lessonIdOf } from '#dev-server/seed/content/builders';
import { LAMP_QUESTIONS } from '#dev-server/seed/content/lampQuestions';
import { openInHost } from './support/host';
import { addQuiz } from './support/questions';
import { expect, test } from './support/test';

/** A lesson of the catalogue, which lists it without its chapters. */
const integrationId = lessonIdOf('phishing');
const path = `/logged/home/start?lessonId=${integrationId}`;
const finishedLesson = { integrationType: 'sco-lesson', integrationId, path } as const;

test.describe('in a host page', { tag: '@wide' }, () => {
  test("tells the host the result of the launch's lesson", async ({ page, server }) => {
    const { messages } = await openInHost(page, server, finishedLesson);

    await expect
      .poll(async () => Object.fromEntries((await messages()).map((message) => [message.type, message])))
      .toMatchObject({
        UPDATE_STATUS: { status: 'passed' },
        UPDATE_COMPLETION_STATUS: { status: 'completed' },
        UPDATE_USER_POINTS: { min: 0, raw: expect.any(Number), max: expect.any(Number) },
        UPDATE_SESSION_TIME: { time: expect.any(Number) },
      });
    const times = (await messages()).filter(({ type }) => type === 'UPDATE_SESSION_TIME');
    expect(times).toHaveLength(new Set(times.map((message) => JSON.stringify(message))).size);
  });

  test("reports no points before it has the lesson's chapters", async ({ page, server }) => {
    server.trouble.on(`/lessons/${integrationId}`, { delayMs: 1500 });
    const { messages } = await openInHost(page, server, finishedLesson);

    const points = async () => (await messages()).filter(({ type }) => type === 'UPDATE_USER_POINTS');
    await expect.poll(points).not.toEqual([]);
    expect(await points()).not.toContainEqual(expect.objectContaining({ max: 0 }));
  });

  test('never calls a track passed that has no lessons here', async ({ page, server }) => {
    const { messages } = await openInHost(page, server, {
      integrationType: 'sco-track',
      integrationId: 'f'.repeat(24),
    });

    await expect.poll(messages).toContainEqual({ type: 'UPDATE_STATUS', status: 'incomplete' });
    expect(JSON.stringify(await messages())).not.toMatch(/passed|"completed"/);
  });

  test('leaves the focus to who writes in the host page', async ({ page, server }) => {
    const { _id } = addQuiz(server, { questions: [LAMP_QUESTIONS.text] });
    const { app } = await openInHost(page, server, { path: `/logged/home/start?lessonId=${_id}` });
    const notes = page.getByRole('textbox', { name: 'Notes' });
    await notes.focus();
    await app.getByRole('button', { name: 'Start' }).dispatchEvent('click');
    await expect(app.getByRole('group', { name: 'Question' })).toBeVisible();
    await expect(notes).toBeFocused();
  });

  test('tells a host of another origin nothing', async ({ page, server }) => {
    const hostOrigin = server.url.replace('127.0.0.1', 'localhost');
    const { messages } = await openInHost(page, server, { ...finishedLesson, hostOrigin });

    // The first message is posted during the boot, before the lessons are asked for.
    await expect.poll(() => server.trouble.requests.some((request) => request.path.includes('/lessons'))).toBe(true);
    expect(await messages()).toEqual([]);
  });
});
