import { TRANSLATION_BUNDLES } from '#/i18n/bundles';
import { expect, test } from './support/test';

// biome-ignore format: a list of tags reads better in rows
const BROWSER_LANGUAGES = [
  'ar-EG', 'da-DK', 'de-AT', 'el-GR', 'es-MX', 'fi-FI', 'fr-CA', 'hu-HU', 'it-IT', 'ja-JP', 'ko-KR', 'nb-NO', 'nl-BE',
  'pl-PL', 'pt-PT', 'pt-BR', 'ro-RO', 'ru-RU', 'sv-SE', 'tr-TR', 'uk-UA', 'vi-VN', 'zh-CN', 'zh-HK', 'zh-TW',
];

test('a browser in each language opens the login in it @narrow', async ({ browser, server, viewport }) => {
  test.slow();
  for (const locale of BROWSER_LANGUAGES) {
    const { login } = TRANSLATION_BUNDLES[locale] ?? TRANSLATION_BUNDLES[locale.slice(0, 2)]!;
    const page = await browser.newPage({ locale, viewport });
    await page.goto(server.url);
    await expect(page.getByRole('textbox', { name: login!.emailChoosePlaceholder! }), locale).toBeVisible();
    await page.close();
  }
});
