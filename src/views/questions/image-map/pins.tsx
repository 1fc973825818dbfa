import CircleDot from 'lucide-react-native/icons/circle-dot';
import MapPinCheck from 'lucide-react-native/icons/map-pin-check-inside';
import MapPinX from 'lucide-react-native/icons/map-pin-x-inside';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Position } from '#/models/quizz/question';
import type { Pin } from '#/models/quizz/rules/imageMapPlay';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { lineIcon } from '#/views/components/icons/icon';
import { colors } from '#/views/components/theme/colors';
import { alertColor, white } from '#/views/components/theme/palette';
import { ImageMapPointLabel } from './ImageMapPointLabel';

type Props = { point: Pin; size: number };

const PIN_SIZE = 45;
const FoundIcon = lineIcon(MapPinCheck);
const MissedIcon = lineIcon(MapPinX);
const NeutralIcon = lineIcon(CircleDot);

export function ImageMapErrorPin({ point, size }: Props) {
  const t = useTranslation();
  const entrance = useEntrance();
  const place = discOn(point.position);
  return (
    <>
      <Animated.View
        role="img"
        aria-label={t('global-user:accessibilityLabel.quizz.wrongPlace')}
        style={[styles.pin, styles.missed, place, entrance]}
      >
        <MissedIcon fill={white} style={styles.icon} />
      </Animated.View>
      {!!point.name && <ImageMapPointLabel text={point.name} place={place} size={size} />}
    </>
  );
}

/** A zone that was found or, where the verdict is withheld, any pin. In a result, a tap shows its name again. */
export function ImageMapSuccessPin({
  point,
  size,
  readOnly,
  useNeutralColors,
}: Props & { readOnly?: boolean; useNeutralColors?: boolean }) {
  const t = useTranslation();
  const entrance = useEntrance();
  const [showsName, setShowsName] = useState(true);
  const name = useNeutralColors ? undefined : point.name;
  const label = name || t('global-user:accessibilityLabel.quizz.pin');
  const place = useNeutralColors ? discOn(point.position) : point.position;
  const isButton = readOnly && !!name;

  return (
    <>
      <Animated.View
        {...(!isButton && { role: 'img', 'aria-label': label })}
        style={[styles.pin, useNeutralColors ? styles.neutral : styles.found, place, entrance]}
      >
        {useNeutralColors ? (
          <NeutralIcon fill={white} style={styles.neutralIcon} />
        ) : (
          <FoundIcon fill={white} style={styles.icon} />
        )}
        {isButton && (
          <Pressable
            role="button"
            aria-label={label}
            onPress={() => setShowsName(true)}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Animated.View>
      {!!name && showsName && (
        <ImageMapPointLabel isOver text={name} place={place} size={size} onHide={() => setShowsName(false)} />
      )}
    </>
  );
}

/** On the middle of a zone, or on the very place of a tap. */
const discOn = ({ top, left, width = 0, height = 0 }: Position) => ({
  top: top + (height - PIN_SIZE) / 2,
  left: left + (width - PIN_SIZE) / 2,
  width: PIN_SIZE,
  height: PIN_SIZE,
});

function useEntrance() {
  const time = useAnimationValue(0);
  useEffect(() => {
    Animated.timing(time, { toValue: 600, duration: 600, useNativeDriver: NATIVE_DRIVER }).start();
  }, [time]);
  const through = (outputRange: number[]) => time.interpolate({ inputRange: [0, 425, 600], outputRange });
  return { opacity: through([0.01, 0.8, 0.8]), transform: [{ scale: through([0.01, 1.2, 1]) }] };
}

const styles = StyleSheet.create({
  pin: { position: 'absolute', alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
  found: { backgroundColor: colors.positive },
  missed: { backgroundColor: alertColor },
  neutral: { backgroundColor: '#565656' },
  icon: { width: 28, height: 35 },
  neutralIcon: { width: 35, height: 35 },
});
