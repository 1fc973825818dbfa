import { TRANSLATION_BUNDLES } from '#/i18n/bundles';
import { expect, test } from './support/test';

// biome-ignore format: a list of tags reads better in rows
const BROWSER_LANGUAGES = [
  'ar-EG', 'da-DK', 'de-AT', 'el-GR', 'es-MX', 'fi-FI', 'fr-CA', 'hu-HU', 'it-IT', 'ja-JP', 'ko-KR', 'nb-NO', 'nl-BE',
  'pl-PL', 'pt-PT', 'pt-BR', 'ro-RO', 'ru-RU', 'sv-SE', 'tr-TR', 'uk-UA', 'vi-VN', 'zh-CN', 'zh-HK', 'zh-TW',
];

for (const locale of BROWSER_LANGUAGES) {
  test.describe(() => {
    test.use({ locale });

    test(`a browser in ${locale} opens the login in that language @narrow`, async ({ page }) => {
      const { login } = TRANSLATION_BUNDLES[locale] ?? TRANSLATION_BUNDLES[locale.slice(0, 2)]!;
      await page.goto('/');
      await expect(page.getByRole('textbox', { name: login!.emailChoosePlaceholder! })).toBeVisible();
      await expect(page.locator('html')).toHaveAttribute('lang', new RegExp(`^${locale.slice(0, 2)}`));
    });
  });
}

test.describe(() => {
  test.use({ locale: 'de-DE' });

  test('a language that cannot be downloaded leaves the app in English, until it can @narrow', async ({ page }) => {
    await page.route(/\/de-\w+\.js/, (route) => route.abort());
    await page.goto('/');
    await expect(page.getByRole('textbox', { name: 'Enter your email' })).toBeVisible();

    await page.unrouteAll();
    await page.reload();
    await expect(page.getByRole('textbox', { name: 'E-Mail-Adresse eingeben' })).toBeVisible();
  });
});
