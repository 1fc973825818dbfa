import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CachedImage } from '#/views/components/images/CachedImage';
import { pictureBackground } from '#/views/components/theme/palette';

/** A picture as wide as its place and as high as its proportions ask, from its offline copy if there is one. */
export function OfflineImage({ style, onLoad, ...props }: ComponentProps<typeof CachedImage>) {
  const [ratio, setRatio] = useState<number>();
  return (
    <CachedImage
      {...props}
      style={[styles.picture, ratio ? { aspectRatio: ratio } : styles.awaited, style]}
      onLoad={(size) => {
        if (size.width > 0 && size.height > 0) setRatio(size.width / size.height);
        onLoad?.(size);
      }}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%' },
  awaited: { aspectRatio: 2, backgroundColor: pictureBackground },
});
