import { expect, expectAccessible, test } from './support/test';

test.use({ build: 'gallery' });

test('the recorder, which only a phone has, offers what its sequences allow', async ({ page }) => {
  await page.goto('/?recording');
  const recorder = page.getByRole('region', { name: 'Three takes' });
  const offers = (name: string) => expect(recorder.getByRole('button', { name })).toBeVisible();
  await offers('Press the button to add a new video sequence');
  await expectAccessible(page);

  for (let take = 0; take < 3; take++) await recorder.getByRole('button', { name: 'Delete' }).click();
  await offers('Press the button to start recording a new video sequence');
  await expect(recorder.getByRole('button', { name: 'Delete' })).toHaveCount(0);
});
