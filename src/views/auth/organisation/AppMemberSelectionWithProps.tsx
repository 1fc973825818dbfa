import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getAllConfigs, getCurrentOwnerMemberId } from '#/models/app-context/selectors';
import type { MemberConfig } from '#/models/design/memberConfig';
import { getDesignById } from '#/models/design/selectors';
import type { PortalProps } from '#/models/portals/portalProps';
import { logout } from '#/services/app-context/logout';
import { changeParentMember } from '#/services/app-context/organisation';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RisingCard } from '#/views/components/modals/RisingCard';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { bodyText } from '#/views/components/theme/palette';
import { CardButton, CardTitle } from '../cards/accountCards';
import { AppMemberItem } from './AppMemberItem';

type Props = PortalProps['app-member-selection'];

/** Asks which of their organisations the learner wants, unless only one answer is possible. */
export function AppMemberSelectionWithProps({ onClose }: Props) {
  const dispatch = useAppDispatch();
  const configs = useAppSelector(getAllConfigs) ?? [];
  const ownerId = useAppSelector(getCurrentOwnerMemberId);
  const [obvious] = useState(
    () => configs.find(({ _memberId }) => _memberId === ownerId) ?? (configs.length === 1 ? configs[0] : undefined),
  );

  const settle = useEffectEvent(() => {
    if (configs.length === 0) dispatch(logout({ fromGate: true }));
    else if (obvious) dispatch(changeParentMember(obvious));
  });
  useEffect(() => settle(), []);

  return configs.length === 0 || obvious ? null : <Picker configs={configs} onClose={onClose} />;
}

function Picker({ configs, onClose }: Props & { configs: readonly MemberConfig[] }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const selectedDesign = useAppSelector((state) => state.appContext.selectedDesign);
  const [highlighted, setHighlighted] = useState(getDesignById(configs, selectedDesign));
  const transition = useModalTransition(RISING_CARD);
  const title = t('global-user:selectParentMember.title');

  const confirm = () => {
    if (!highlighted) return;
    dispatch(changeParentMember(highlighted));
    transition.close(onClose);
  };

  return (
    <RisingCard label={title} transition={transition} style={styles.card}>
      <CardTitle color={bodyText}>{title}</CardTitle>
      <ScrollView style={styles.list}>
        {configs.map((config) => (
          <AppMemberItem
            key={config._id}
            config={config}
            selected={config._memberId === highlighted?._memberId}
            onPress={setHighlighted}
          />
        ))}
      </ScrollView>
      <CardButton
        text={t('global-user:selectParentMember.button')}
        disabled={!highlighted}
        btnStyle={styles.button}
        textStyle={styles.buttonText}
        onPress={confirm}
      />
    </RisingCard>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 360, maxHeight: 600, alignItems: 'center', gap: 12, padding: 24 },
  list: { width: '100%', maxHeight: 360 },
  button: { width: 240, height: 40 },
  buttonText: { fontWeight: 'bold' },
});
