import Building from 'lucide-react-native/icons/building';
import { useTranslation } from '#/i18n/useTranslation';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { ACCESSIBILITY_VALID_HEIGHT } from '#/views/components/theme/accessibility';
import { useDesign } from '#/views/components/theme/useDesign';
import { CardButton, CardCloseButton, CardColumn, CardText, CardTitle } from '../cards/accountCards';

const TEXTS = 'global-user:mergeAccount.reconnectModal';

/** Leads to the single sign-on, which sends the merge token that the opener has saved. */
export function MergeAccountReconnectModal() {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const { mainColor } = useDesign();
  const transition = useModalTransition(RISING_CARD);

  const hide = () => dispatch(hidePortal(PORTALS.MERGE_ACCOUNT_RECONNECT));
  const close = () => transition.close(hide);
  const reconnect = () =>
    transition.close(() => {
      hide();
      dispatch(showPortal(PORTALS.SSO_LOGIN, {}));
    });

  return (
    <RisingCard label={t(`${TEXTS}.title`)} transition={transition} onDismiss={close}>
      <CardColumn>
        <Building size={ACCESSIBILITY_VALID_HEIGHT} strokeWidth={1.5} color={mainColor} aria-hidden />
        <CardTitle color={mainColor}>{t(`${TEXTS}.title`)}</CardTitle>
        <CardText>{t(`${TEXTS}.content`)}</CardText>
        <CardButton text={t(`${TEXTS}.loginBtn`)} onPress={reconnect} />
      </CardColumn>
      <CardCloseButton onPress={close} />
    </RisingCard>
  );
}
