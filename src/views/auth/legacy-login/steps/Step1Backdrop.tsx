/*
 * Draws up to two optional pictures in a layer that screen readers skip and touches pass through.
 * The layer is absolutely positioned from 410 down to the bottom of its container, so it takes no
 * room from the step's content, and a picture without a source is left out.
 */
import { Image } from 'expo-image';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

type Props = { bgImage?: ImageSourcePropType; footerImage?: ImageSourcePropType };

/** The edition's pictures at the foot of the e-mail step. They may be animated. */
export function Step1Backdrop({ bgImage, footerImage }: Props) {
  return (
    <View aria-hidden style={styles.root}>
      {!!bgImage && <Image source={bgImage} alt="" contentFit="cover" style={styles.background} />}
      {!!footerImage && <Image source={footerImage} alt="" contentFit="contain" style={styles.footer} />}
    </View>
  );
}

/**
 * The background keeps its ratio as the layer shrinks: in a layer 200 high it is 200 tall and
 * about 231 wide.
 */
const styles = StyleSheet.create({
  root: {
    position: 'absolute',
    top: 410,
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  background: { height: '100%', maxHeight: 346, maxWidth: 400, aspectRatio: 400 / 346, opacity: 0.4 },
  footer: { position: 'absolute', bottom: 0, width: '100%', maxWidth: 300, height: '100%', maxHeight: 300 },
});
