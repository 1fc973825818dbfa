import { expect, type FrameLocator, type Page } from '@playwright/test';
import { issueToken } from '#dev-server/kit/tokens';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';

/** Opens a page by its link, signed in as the demo learner. */
export const openSignedIn = (page: Page, { db }: DevServer, path: string) =>
  page.goto(`${path}?token=${issueToken(db, DEMO_USER_ID)}`);

/** Turns the wheels of the date picker that is open, and confirms. */
export async function pickDate(page: Page | FrameLocator, date: Date) {
  const picker = page.getByRole('dialog').filter({ has: page.getByRole('listbox') });
  const wheels = { Year: date.getFullYear(), Month: date.toLocaleString('en', { month: 'long' }), Day: date.getDate() };
  for (const [name, value] of Object.entries(wheels)) {
    const row = picker.getByRole('listbox', { name }).getByRole('option', { name: String(value), exact: true });
    await row.dispatchEvent('click');
    await expect(row).toHaveAttribute('aria-selected', 'true');
  }
  await picker.getByRole('button', { name: 'Confirm' }).click();
  await expect(picker).toHaveCount(0);
}
