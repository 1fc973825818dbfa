import Hourglass from 'lucide-react-native/icons/hourglass';
import { useTranslation } from '#/i18n/useTranslation';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { useDesign } from '#/views/components/theme/useDesign';
import { CardButton, CardColumn, CardText } from '../cards/accountCards';
import { useMergeOverlay } from './useMergeOverlay';

export function MergeAccountErrorModal() {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const { transition, close } = useMergeOverlay();
  const text = t('global-user:mergeAccount.errorModal.text');
  return (
    <RisingCard label={text} transition={transition} onDismiss={close}>
      <CardColumn>
        <Hourglass size={120} strokeWidth={1} color={mainColor} aria-hidden />
        <CardText>{text}</CardText>
        <CardButton text={t('global-user:close')} onPress={close} />
      </CardColumn>
    </RisingCard>
  );
}
