import { useTranslation } from '#/i18n/useTranslation';
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function TipsViewTabNavigator() {
  const t = useTranslation();
  return <PlaceholderPage title={t('global-user:menu-bar.header.tips')} />;
}
