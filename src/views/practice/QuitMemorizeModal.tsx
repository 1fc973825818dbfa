import { type ReactNode, useEffect } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { goToHome } from '#/navigation/actions/drawer';
import { backToMemorize } from '#/navigation/actions/practice';
import { resetRevisionSession } from '#/services/revision/drillActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { LoggedPortal } from '#/views/components/portals/LoggedPortal';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { black, bodyText, white } from '#/views/components/theme/palette';
import { ReplayIcon } from '#/views/content/media/mediaIcons';

/** A drill that is left this way is never finished, and so never sent. */
export function QuitMemorizeModal({ closeModal }: { closeModal: () => void }) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const question = t('global-user:memorize.quitMemo');

  const restart = () => {
    closeModal();
    dispatch(resetRevisionSession());
    dispatch(backToMemorize());
  };
  const quit = () => {
    closeModal();
    dispatch(goToHome());
    dispatch(resetRevisionSession());
  };

  return (
    <LoggedPortal name="quit-drill" onFailure={closeModal}>
      <SlideInModal label={question} onBack={closeModal}>
        <Text style={styles.question}>{question}</Text>
        <View style={styles.buttons}>
          <RoundedButton
            look="quiet"
            size="medium"
            accessibilityLabel={t('global-user:memorize.reviewLesson')}
            Icon={ReplayIcon}
            iconColor={black}
            iconStyle={styles.icon}
            btnStyle={styles.button}
            onPress={restart}
          />
          <RoundedButton
            look="primary"
            size="medium"
            text={t('global-user:lesson.close.yes')}
            btnStyle={styles.button}
            onPress={quit}
          />
          <RoundedButton
            look="quiet"
            size="medium"
            text={t('global-user:lesson.close.no')}
            btnStyle={styles.button}
            onPress={closeModal}
          />
        </View>
      </SlideInModal>
    </LoggedPortal>
  );
}

/** A card that slides in from the upper left. What lies beside it ignores presses. */
function SlideInModal({ label, onBack, children }: { label: string; onBack: () => void; children: ReactNode }) {
  const { width } = useAppSelector(getWindowDimensions);
  const entrance = useAnimationValue(0);
  useEffect(
    () => Animated.spring(entrance, { toValue: 1, bounciness: 0, useNativeDriver: NATIVE_DRIVER }).start(),
    [entrance],
  );

  const between = (from: number, to: number) => entrance.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <ModalLayer label={label} onBack={onBack} style={styles.layer}>
      <Backdrop opacity={entrance} style={Platform.OS === 'web' && styles.clear} />
      <Animated.View
        style={[styles.card, { transform: [{ translateX: between(-width, 0) }, { translateY: between(-100, 10) }] }]}
      >
        {children}
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center' },
  clear: { backgroundColor: 'transparent' },
  card: {
    width: '92%',
    maxWidth: 600,
    minHeight: 140,
    justifyContent: 'space-between',
    gap: 12,
    padding: 20,
    borderRadius: 8,
    backgroundColor: white,
    ...elevationStyles.lvl6,
  },
  question: { fontSize: 16, textAlign: 'center', color: bodyText },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  icon: { width: 18, height: 18 },
});
