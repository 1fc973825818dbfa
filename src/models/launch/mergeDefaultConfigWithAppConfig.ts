import { Platform } from 'react-native';
import type { Design, DesignTranslation } from '#/models/design/design';
import type { MemberConfig } from '#/models/design/memberConfig';
import type { AppConfig, AppCreationParams, AppSettings, LoginConfig } from './appCreationParams';

/** What makes the app one client organisation's. */
export type EditionData = {
  readonly overrides?: { readonly loginConfig?: LoginConfig };
  readonly appConfig?: Partial<AppConfig>;
  readonly memberConfig: MemberConfig & {
    readonly design: Design & { readonly translations?: readonly DesignTranslation[] };
  };
};

export function mergeDefaultConfigWithAppConfig(settings: AppSettings, edition: EditionData): AppCreationParams {
  const { design } = edition.memberConfig;
  const translations = design.translations && byLocale(design.translations);
  return {
    appConfig: { ...settings, ...edition.appConfig },
    overrides: { ...edition.overrides },
    persistence: { blackLists: Platform.OS === 'web' ? ['lessonsPrivate'] : undefined },
    memberConfig: { ...edition.memberConfig, design: { ...design, translations } },
    translations,
  };
}

const byLocale = (translations: readonly DesignTranslation[]) =>
  Object.fromEntries(translations.map(({ locale, value }) => [locale, value]));
