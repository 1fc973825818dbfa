/*
 * Stacks a picture, a title, a text and further children in a centred column, leaving out whatever
 * isn't given. The illustration is tinted with the main colour of the current design, while a
 * bitmap keeps its own colours.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '../icons/icon';
import { CachedImage } from '../images/CachedImage';
import { Text } from '../text/Text';
import { darkGrey300, darkGrey500 } from '../theme/palette';
import { useDesign } from '../theme/useDesign';

type Props = {
  title?: string;
  text?: string;
  /** One of the app's own pictures. */
  imageSource?: number;
  /** Drawn in place of `imageSource`. */
  Illustration?: IconComponent;
  /**
   * Goes to the illustration or the bitmap alike, so it should hold only what suits both, such as
   * a size.
   */
  imageStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Drawn below the texts, for instance a retry button.
   */
  children?: ReactNode;
};

/** Says why there is nothing to see: a picture, a title and a text. */
export function ErrorContent({ title, text, imageSource, Illustration, imageStyle, style, children }: Props) {
  // The `!!` tests further down matter: an empty string used as the condition would itself become
  // a child of the `View`, and React Native allows strings only inside a text.
  const { mainColor } = useDesign();
  return (
    <View style={[styles.root, style]}>
      {Illustration && <Illustration fill={mainColor} style={imageStyle} />}
      {imageSource !== undefined && (
        <CachedImage placeHolderImage={imageSource} resizeMode="contain" style={imageStyle} />
      )}
      {!!title && <Text style={styles.title}>{title}</Text>}
      {!!text && <Text style={styles.text}>{text}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { alignSelf: 'center', alignItems: 'center', gap: 10 },
  title: { fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
  text: { fontSize: 15, textAlign: 'center', color: darkGrey300 },
});
