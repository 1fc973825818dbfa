import type { FrameLocator, Page } from '@playwright/test';
import { DEMO_ACCOUNT } from '#dev-server/seed/organisation';

/** Goes through the login, which must be on screen. It doesn't wait for the answer. */
export async function logIn(page: Page | FrameLocator, { email, password } = DEMO_ACCOUNT) {
  await enterEmail(page, email);
  await page.getByRole('textbox', { name: 'Enter your password' }).fill(password);
  await page.getByRole('button', { name: 'Login', exact: true }).click();
}

export async function enterEmail(page: Page | FrameLocator, email: string) {
  await page.getByRole('textbox', { name: 'Enter your email' }).fill(email);
  await page.getByRole('button', { name: 'Confirm' }).click();
}
