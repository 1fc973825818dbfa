import { useTranslation } from '#/i18n/useTranslation';
import { PlaceholderPage } from '#/views/components/page/PlaceholderPage';

export function AuthorListScreen() {
  const t = useTranslation();
  return <PlaceholderPage title={t('global-user:menu-bar.header.author')} />;
}
