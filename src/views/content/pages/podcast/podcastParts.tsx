/*
 * The title and the cover of a podcast, drawn from their props alone. Both cope with missing data:
 * without a title nothing is rendered, and without a picture an icon fills in.
 */
import Podcast from 'lucide-react-native/icons/podcast';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { lineIcon } from '#/views/components/icons/icon';
import { AspectRatioView } from '#/views/components/images/AspectRatioView';
import { CachedImage } from '#/views/components/images/CachedImage';
import { Text } from '#/views/components/text/Text';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { darkGrey200, lightGrey150 } from '#/views/components/theme/palette';

/**
 * Made once, outside of any component: created during a render, it would be a new type each time
 * and be mounted again.
 */
const PodcastIcon = lineIcon(Podcast, { strokeWidth: 1.25 });

export function PodcastTitle({ title, color }: { title?: string; color: string }) {
  // An empty heading would still take up room and be met by screen readers.
  if (!title) return null;
  return (
    <Text role="heading" style={[styles.title, { color }]}>
      {title}
    </Text>
  );
}

type CoverProps = { coverImageUrl?: string; containerStyle?: StyleProp<ViewStyle> };

/**
 * `containerStyle` comes last, so a caller's width or position wins over the defaults, while the
 * ratio of 1 keeps the cover square.
 */
export function PodcastCover({ coverImageUrl, containerStyle }: CoverProps) {
  return (
    <AspectRatioView ratio={1} style={[styles.cover, containerStyle]}>
      {coverImageUrl ? (
        <CachedImage url={coverImageUrl} style={styles.picture} />
      ) : (
        <PodcastIcon fill={darkGrey200} style={styles.standIn} />
      )}
    </AspectRatioView>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 18, fontWeight: 'bold', letterSpacing: -0.25 },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: lightGrey150,
    ...createElevationStyle(2),
  },
  picture: { width: '100%', height: '100%', borderRadius: 5 },
  standIn: { width: '35%', height: '35%' },
});
