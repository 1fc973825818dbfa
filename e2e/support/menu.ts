import { expect, type Page } from '@playwright/test';
import { click } from './lesson';
import { logIn } from './login';

/** Opens the app and goes through the login, to the home page. */
export async function signIn(page: Page) {
  await page.goto('/');
  await logIn(page);
  await expect(menuButton(page)).toBeVisible();
}

export const menu = (page: Page) => page.getByRole('navigation');

export const menuButton = (page: Page) => page.getByRole('button', { name: 'See more' }).first();

export async function openMenu(page: Page, press = click) {
  await press(menuButton(page));
  // Its spring may come to rest a fraction of a pixel short.
  await expect(menu(page)).toBeInViewport({ ratio: 0.99 });
}

export async function chooseInMenu(page: Page, label: string) {
  await openMenu(page);
  await menu(page).getByRole('button', { name: label }).click();
  await expect(menu(page)).toHaveCount(0);
}
