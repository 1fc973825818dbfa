import { buildAppCreationParams } from './buildAppCreationParams';
import { editionConfig } from './editionConfig';
import { settings } from './settings';

it("lets the edition win, but for the app's name and flavour and the length of passwords", () => {
  const translations = [
    { locale: 'fr', value: { ok: 'Premier' } },
    { locale: 'fr', value: { ok: 'Second' } },
  ];
  const params = buildAppCreationParams(settings, {
    appConfig: { appName: 'other', appFlavour: 'other', appDisplayName: 'Shown' },
    overrides: { loginConfig: { minPasswordLength: 8, loginColor: 'teal' } },
    memberConfig: { ...editionConfig.memberConfig, design: { ...editionConfig.memberConfig.design, translations } },
  });

  expect(params).toMatchObject({
    appConfig: { appName: 'kelvora-training', appFlavour: 'kelvora-tavrello', appDisplayName: 'Shown' },
    overrides: { loginConfig: { minPasswordLength: 6, loginColor: 'teal' } },
    translations: { fr: { ok: 'Second' } },
  });
});
