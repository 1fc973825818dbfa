import { useTranslation } from '#/i18n/useTranslation';
import { Placeholder } from '#/views/components/Placeholder';

export function HomeFluxTab() {
  const t = useTranslation();
  return <Placeholder feature={t('global-user:home.navigationTabs.Flux')} />;
}
