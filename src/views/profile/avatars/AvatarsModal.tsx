import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions, isLargeScreen } from '#/models/app-context/screenSelectors';
import type { PortalProps } from '#/models/portals/portalProps';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { lineIcon } from '#/views/components/icons/icon';
import { Backdrop } from '#/views/components/modals/Backdrop';
import { ModalLayer } from '#/views/components/modals/ModalLayer';
import { RISING_CARD, useModalTransition } from '#/views/components/modals/useModalTransition';
import { PeekingCarousel } from '#/views/components/paging/PeekingCarousel';
import { AvatarLevelSlide } from './AvatarLevelSlide';

const PreviousIcon = lineIcon(ChevronLeft);
const NextIcon = lineIcon(ChevronRight);

/** Every level, beginning at the learner's own. */
export function AvatarsModal({ avatars, userAvatar, profile, onClose }: PortalProps['avatars-modal']) {
  const t = useTranslation();
  const isLarge = useAppSelector(isLargeScreen);
  const window = useAppSelector(getWindowDimensions);
  const { opacity, translateY, close } = useModalTransition(RISING_CARD);
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      avatars.findIndex(({ _id }) => _id === userAvatar?._id),
    ),
  );
  const slideWidth = 0.8 * window.width;
  const leave = () => close(onClose);
  const button = { look: 'primary', size: 'medium', btnStyle: styles.button, disabledStyle: styles.disabled } as const;

  return (
    <ModalLayer label={t('global-user:accessibilityLabel.levels')} onBack={leave} style={styles.layer}>
      <Backdrop opacity={opacity} onPress={leave} />
      <Animated.View style={[styles.box, { height: isLarge ? 550 : 400, opacity, transform: [{ translateY }] }]}>
        <PeekingCarousel index={index} onIndexChange={setIndex} width={window.width} slideWidth={slideWidth}>
          {avatars.map((avatar, position) => (
            <AvatarLevelSlide
              key={avatar._id}
              {...{ avatar, userAvatar, profile, isLarge }}
              nextAvatar={avatars[position + 1]}
              width={isLarge ? 400 : slideWidth}
              onClose={leave}
            />
          ))}
        </PeekingCarousel>
        {isLarge && (
          <View style={styles.buttons}>
            <RoundedButton
              {...button}
              text={t('global-user:prev')}
              Icon={PreviousIcon}
              disabled={index === 0}
              onPress={() => setIndex(index - 1)}
            />
            <RoundedButton
              {...button}
              text={t('global-user:next')}
              Icon={NextIcon}
              iconPosition="right"
              disabled={index >= avatars.length - 1}
              onPress={() => setIndex(index + 1)}
            />
          </View>
        )}
      </Animated.View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'center' },
  box: { maxHeight: '94%', alignItems: 'center', gap: 16, pointerEvents: 'box-none' },
  buttons: { width: 400, flexDirection: 'row', justifyContent: 'space-between' },
  button: { minWidth: 140 },
  disabled: { backgroundColor: 'grey', opacity: 0.8 },
});
