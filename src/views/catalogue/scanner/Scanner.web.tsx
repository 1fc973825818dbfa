/*
 * Here a lesson is found by typing its code, without a camera: a page with a titled icon header
 * surrounds LessonSearchByCode, which keeps the typed code and does the lookup itself.
 */
import Ticket from 'lucide-react-native/icons/ticket';
import { useTranslation } from '#/i18n/useTranslation';
import { lineIcon } from '#/views/components/icons/icon';
import { IconHeaderPage } from '#/views/components/page/IconHeaderPage';
import { useShowMenuButton } from '#/views/components/page/useShowMenuButton';
import { LessonSearchByCode } from './ticket/LessonSearchByCode';

const TicketIcon = lineIcon(Ticket, { strokeWidth: 1.5 });

export function Scanner() {
  const t = useTranslation();
  return (
    <IconHeaderPage
      title={t('global-user:menu-bar.header.searchByCode')}
      Icon={TicketIcon}
      showMenuButton={useShowMenuButton()}
    >
      <LessonSearchByCode />
    </IconHeaderPage>
  );
}
