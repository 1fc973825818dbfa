import { DEFAULT_DESIGN } from '#/models/design/design';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import { trueOrFalse } from '#dev-server/seed/content/builders';
import { DEMO_USER_ID, updateUser } from '#dev-server/seed/users';
import { openAs, redesign } from './support/home';
import { answer, button, feedback } from './support/lesson';
import { addQuiz, startByLink } from './support/questions';
import { expect, expectReadable, test } from './support/test';

test('in high contrast every text can be read, whatever pair the organisation chose @narrow', async ({
  page,
  server,
}) => {
  redesign(server, { highContrast: DEFAULT_DESIGN.highContrast });
  updateUser(server.db, DEMO_USER_ID, { highContrastMode: true });
  const screens = {
    '/logged/home': 'Featured capsules',
    '/logged/home/explore': 'Customers',
    '/logged/home/flux': 'Top learners',
    '/logged/rankings': 'User global score',
    '/logged/battle-list': 'Who knows their lamps?',
  };
  for (const [path, text] of Object.entries(screens)) {
    await openAs(page, server, path);
    await expect(page.getByText(text).first()).toBeVisible();
    await expectReadable(page);
  }

  const lesson = addQuiz(server, { questions: [trueOrFalse('Lamps like water.', false)] });
  await startByLink(page, server, lesson);
  await answer(page, getQuestions(lesson)[0]!, true);
  await expect(feedback(page)).toHaveAccessibleName('Correct answer');
  await button(page, 'Next').click({ trial: true });
  await expectReadable(page);
});

test('where the system replaces all colours, a filled button has a border @narrow', async ({ page, server }) => {
  await startByLink(page, server, addQuiz(server, { questions: [trueOrFalse('Lamps like water.', false)] }));
  await page.goBack();
  for (const [forcedColors, width] of [
    ['none', '0px'],
    ['active', '1px'],
  ] as const) {
    await page.emulateMedia({ forcedColors });
    await expect(button(page, /^(Start|Continue)$/)).toHaveCSS('border-top-width', width);
  }
});

test('where the system replaces all colours, a field shows, and whether it has the focus @narrow', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await page.goto('/');
  const email = page.getByRole('textbox', { name: 'Enter your email' });
  await expect(email).toHaveCSS('outline-width', '1px');
  await email.focus();
  await expect(email).toHaveCSS('outline-width', '3px');
});
