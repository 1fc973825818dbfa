/*
 * Lays a white shape over the bottom of the banner image, so that the picture seems to end in an
 * arc, deepest in the middle.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Design } from '#/models/design/design';
import { white } from '#/views/components/theme/palette';
import { HomeBannerImage } from './HomeBannerImage';

/**
 * The size of the drawing's view box, and the source of the mask's aspect ratio. The path runs
 * slightly past it, from -1 to 376 across, so that no gap shows at the sides.
 */
const MASK = { width: 375, height: 58.630371 };

/** The picture, whose lower edge is an arc. */
export function HomeBannerCurved({ design, style }: { design: Design; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <HomeBannerImage design={design} />
      <View aria-hidden style={styles.mask}>
        <Svg
          width="100%"
          height="100%"
          viewBox={`0 0 ${MASK.width} ${MASK.height}`}
          preserveAspectRatio="xMidYMax meet"
        >
          <Path d="M376 60V1.05C322 37 257 59 188 59S53 37-1 .37V60z" fill={white} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: { position: 'absolute', left: 0, right: 0, bottom: -1, aspectRatio: MASK.width / MASK.height },
});
