import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Avatar } from '#/models/profile/avatar';
import { userAvatar } from '#/models/profile/avatarLevels';
import { getUserProfile } from '#/models/user/selectors';
import { dismissAvatarEvolution } from '#/services/auth/sessionActions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { updateUserLastAvatar } from '#/services/user/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { WhiteFade } from '#/views/components/lists/WhiteFade';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import type { ModalMotion } from '#/views/components/modals/useModalTransition';
import { useModalTransition } from '#/views/components/modals/useModalTransition';
import { Text } from '#/views/components/text/Text';
import { bodyText, secondaryText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { AvatarEvolutionPicture } from './AvatarEvolutionPicture';
import { ConfettiOverlay } from './ConfettiOverlay';

const MOTION: ModalMotion = { fadeDuration: 260, slideDuration: 200, offset: 100 };

/** Congratulates the learner on a new level, once. */
export function AvatarEvolutionModal() {
  const avatar = useAppSelector(userAvatar);
  return avatar ? <Congratulations key={avatar._id} avatar={avatar} /> : null;
}

function Congratulations({ avatar }: { avatar: Avatar }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const design = useDesign();
  const points = useAppSelector((state) => getUserProfile(state).points ?? 0);
  const { opacity, translateY, close } = useModalTransition(MOTION);
  const title = t('global-user:overlay.avatar-evolution.title');

  const leave = () =>
    close(() => {
      dispatch(dismissAvatarEvolution(avatar));
      fireAndForget(dispatch(updateUserLastAvatar(points)));
    });

  return (
    <ModalLayer label={title} onBack={leave} style={styles.layer}>
      <Backdrop opacity={opacity} onPress={leave} />
      <Animated.View style={[styles.card, { opacity, transform: [{ translateY }] }]}>
        <View style={styles.scrolled}>
          <ScrollView contentContainerStyle={styles.content}>
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Text style={[styles.name, { color: design.mainColor }]}>{avatar.name}</Text>
            <AvatarEvolutionPicture avatar={avatar} points={points} design={design} />
            <Text style={styles.description}>{avatar.description}</Text>
          </ScrollView>
          <WhiteFade height={20} />
        </View>
        <RoundedButton
          look="primary"
          size="medium"
          text={t('global-user:overlay.avatar-evolution.continue')}
          onPress={leave}
          btnStyle={styles.button}
        />
      </Animated.View>
      <ConfettiOverlay duration={5000} />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: '100%', maxWidth: 520, maxHeight: '100%', padding: 20, borderRadius: 12, backgroundColor: white },
  scrolled: { flexShrink: 1 },
  content: { alignItems: 'center', gap: 12, paddingTop: 4, paddingBottom: 20 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: bodyText },
  name: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  description: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: secondaryText },
  button: { alignSelf: 'center', width: 240, maxWidth: '100%' },
});
