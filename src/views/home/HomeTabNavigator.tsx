import { useTranslation } from '#/core/i18n/useTranslation';
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function HomeTabNavigator() {
  const t = useTranslation();
  return <PlaceholderPage title={t('global-user:menu-bar.header.home')} />;
}
