import { useTranslation } from '#/i18n/useTranslation';
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function NotificationsList() {
  const t = useTranslation();
  return <PlaceholderPage title={t('global-user:menu-bar.header.forum')} />;
}
