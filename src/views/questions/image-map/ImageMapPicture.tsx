/*
 * Loads the picture and stacks the marks, the tap surface and a white veil with a spinner over it,
 * in that order. A status drives it all: a loaded picture fades the veil out, and only then are
 * taps taken. A failure hands the square over to the parent's notice, whose retry starts the
 * loading again.
 */
import { type ReactNode, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Question } from '#/models/quizz/question';
import { selectAnswerImage } from '#/models/quizz/rules/questionImages';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { CachedImage } from '#/views/components/images/CachedImage';
import { GridSpinner } from '#/views/components/loaders/spinners';
import { white } from '#/views/components/theme/palette';
import { TapSurface } from './TapSurface';

type Props = {
  question: Question;
  size: number;
  design: Design;
  disabled?: boolean;
  /**
   * Takes the place of the tap in the square. Without it no tap surface is drawn, so the marks
   * below can be touched.
   */
  onTap?: (x: number, y: number) => void;
  renderFailure?: (retry: () => void) => ReactNode;
  /** The marks. */
  children: ReactNode;
};

/** The picture, veiled and deaf to taps until it has loaded: a blind tap would cost a life. */
export function ImageMapPicture({ question, size, design, disabled, onTap, renderFailure, children }: Props) {
  // Stays at "loading" during the fade as well, so that the veil is still mounted while it is
  // animated.
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const veil = useAnimationValue(1);
  const square = [styles.square, { width: size, height: size }];

  // Taps open when the fade ends, 325 ms after the picture has loaded, not at the load itself.
  const unveil = () =>
    Animated.timing(veil, {
      toValue: 0,
      duration: 325,
      easing: Easing.out(Easing.quad),
      useNativeDriver: NATIVE_DRIVER,
    }).start(() => setStatus('shown'));

  // Showing the notice unmounts the image, so going back to "loading" mounts a new one that tries
  // again. Without a notice to show, the square stays, unveiled but still deaf to taps.
  if (status === 'failed' && renderFailure)
    return <View style={square}>{renderFailure(() => setStatus('loading'))}</View>;

  return (
    <View style={square}>
      <CachedImage
        url={selectAnswerImage(question, 'site')}
        thumbnailUrl={selectAnswerImage(question, 'mobile')}
        resizeMode="stretch"
        onLoad={unveil}
        onError={() => setStatus('failed')}
        style={StyleSheet.absoluteFill}
      />
      {children}
      {onTap && <TapSurface size={size} disabled={disabled || status !== 'shown'} onTap={onTap} />}
      {status === 'loading' && (
        <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity: veil }]}>
          <GridSpinner size={36} color={design.mainColor} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Out of the flow, so that the area which gives it its size can shrink again.
  square: { position: 'absolute', overflow: 'hidden' },
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: white },
});
