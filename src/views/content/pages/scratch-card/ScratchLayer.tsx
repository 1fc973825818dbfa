import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Svg, { G, Image, Mask, Path, Rect } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { getLocalPathFromState } from '#/models/offline/selectors';
import { announcer } from '#/platform/input/announcer';
import { useAppSelector } from '#/store/hooks';
import * as Animatable from '#/views/components/animation/animatable';
import { onKeys } from '#/views/components/gestures/onKeys';
import { CachedImage } from '#/views/components/images/CachedImage';
import { darkGrey200 } from '#/views/components/theme/palette';
import { OWN_GESTURES } from '../../media/ownGestures';
import { getClearedPercent, scratch, UNSCRATCHED } from './scratches';

type Props = {
  side: number;
  brushSize: number;
  /** Once this many percent are scratched away, the rest goes by itself. */
  threshold: number;
  placeholderColor: string;
  imageUrl?: string;
  /** What lies beneath, in words. */
  answer?: string;
  /** Also when there is no picture to be had: the cover is then plain grey. */
  onImageLoadFinished: () => void;
};

/** A square cover that a finger wipes away. A keyboard or a screen reader lifts it at once. */
export function ScratchLayer({ side, brushSize, threshold, placeholderColor, imageUrl, ...props }: Props) {
  const t = useTranslation();
  const maskId = useId().replace(/\W/g, '');
  const localCopy = useAppSelector((state) => getLocalPathFromState(state, imageUrl));
  const [picture, setPicture] = useState<'loading' | 'loaded' | 'missing'>(imageUrl ? 'loading' : 'missing');
  const [scratches, setScratches] = useState(UNSCRATCHED);
  const [isLifted, setIsLifted] = useState(false);
  const corner = useRef({ x: 0, y: 0 });

  const onFinished = useEffectEvent(props.onImageLoadFinished);
  useEffect(() => {
    if (picture !== 'loading') onFinished();
  }, [picture]);

  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent, isNewStroke = false) => {
    const point = { x: (pageX - corner.current.x) / side, y: (pageY - corner.current.y) / side };
    setScratches((before) => scratch(before, point, brushSize / side, isNewStroke));
  };
  const grab = (event: GestureResponderEvent) => {
    const { pageX, pageY, locationX, locationY } = event.nativeEvent;
    corner.current = { x: pageX - locationX, y: pageY - locationY };
    follow(event, true);
    // Keeps a native scroll view around the card from taking the stroke.
    return true;
  };
  const lift = () => {
    setIsLifted(true);
    if (props.answer) announcer.announce(props.answer);
  };

  return (
    <Animatable.View
      mounted={!isLifted && getClearedPercent(scratches) < threshold}
      unmountAnimation="fadeOut"
      style={StyleSheet.absoluteFill}
    >
      <View
        accessible
        role="button"
        tabIndex={0}
        aria-label={t('global-user:accessibilityLabel.media.scratch')}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={lift}
        {...onKeys({ Enter: lift, ' ': lift })}
        style={[StyleSheet.absoluteFill, OWN_GESTURES]}
        onStartShouldSetResponder={() => picture !== 'loading'}
        onResponderTerminationRequest={() => false}
        onResponderGrant={grab}
        onResponderMove={follow}
      >
        {/* Unseen: it tells when the picture is there, and drops an offline copy that is broken. */}
        {picture === 'loading' && (
          <CachedImage
            url={imageUrl}
            style={[StyleSheet.absoluteFill, styles.unseen]}
            onLoad={() => setPicture('loaded')}
            onError={() => setPicture('missing')}
          />
        )}
        <View style={styles.cover}>
          <Svg width={side} height={side}>
            <Mask id={maskId}>
              <Rect width={side} height={side} fill="white" />
              <Path
                d={scratches.path}
                transform={`scale(${side})`}
                fill="none"
                stroke="black"
                strokeWidth={brushSize / side}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            </Mask>
            <G mask={`url(#${maskId})`}>
              <Rect width={side} height={side} fill={picture === 'missing' ? darkGrey200 : placeholderColor} />
              {picture === 'loaded' && <Image href={{ uri: localCopy ?? imageUrl }} width={side} height={side} />}
            </G>
          </Svg>
        </View>
      </View>
    </Animatable.View>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 }, cover: { pointerEvents: 'none' } });
