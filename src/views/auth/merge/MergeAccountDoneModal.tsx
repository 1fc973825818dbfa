import { useTranslation } from '#/i18n/useTranslation';
import { getDisplayName } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfileAvatarProgress } from '#/views/components/user/ProfileAvatarProgress';
import { CardButton, CardColumn, CardText, CardTitle } from '../cards/accountCards';
import { useMergeOverlay } from './useMergeOverlay';

export function MergeAccountDoneModal() {
  const t = useTranslation();
  const { mainColor, mainColorText } = useDesign();
  const name = useAppSelector(getDisplayName);
  const { transition, close } = useMergeOverlay();
  const title = t('global-user:mergeAccount.doneModal.title');
  return (
    <RisingCard label={title} transition={transition} onDismiss={close}>
      <CardColumn>
        <ProfileAvatarProgress
          size={100}
          hideProgressCircle
          pointsBackgroundColor={mainColor}
          pointsTextColor={mainColorText}
        />
        <CardText isBold>{name}</CardText>
        <CardTitle color={mainColor}>{title}</CardTitle>
        <CardText>{t('global-user:mergeAccount.doneModal.text')}</CardText>
        <CardButton text={t('global-user:close')} onPress={close} />
      </CardColumn>
    </RisingCard>
  );
}
