/*
 * Shows the cover of a tip with zoom, or a lightbulb in the main colour of the design when there
 * is no image address.
 */
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { lineIcon } from '#/views/components/icons/icon';
import { useDesign } from '#/views/components/theme/useDesign';
import { ImageWithZoom } from '#/views/content/zoom/ImageWithZoom';

type ZoomProps = ComponentProps<typeof ImageWithZoom>;

/**
 * The omitted props are set by this component. The rest goes to ImageWithZoom and has no effect on
 * the lightbulb.
 */
type Props = Omit<ZoomProps, 'url' | 'containerStyle' | 'imageStyle'> & {
  imageUrl: string | undefined;
  /** Must give it its size. */
  style?: ZoomProps['containerStyle'];
};

/**
 * Created once for the module: a component made during render would be a new type each time, and
 * React would remount it.
 */
const DefaultTipPicture = lineIcon(Lightbulb, { strokeWidth: 0.75 });

export function TipCoverImageWithZoom({ imageUrl, style, ...zoom }: Props) {
  const { mainColor } = useDesign();
  // The image fills its container absolutely and gives it no size, which is why the style has to.
  if (imageUrl)
    return <ImageWithZoom {...zoom} url={imageUrl} containerStyle={style} imageStyle={StyleSheet.absoluteFill} />;
  return (
    <View style={[styles.centred, style]}>
      <DefaultTipPicture fill={mainColor} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '75%', height: '75%' },
});
