/*
 * Turns an avatar into a round picture of the asked size, or into nothing when there is no avatar.
 * An image by address or in base64 goes first; otherwise `AvatarImage` draws it.
 */
import { StyleSheet, View } from 'react-native';
import type { Avatar } from '#/models/profile/avatar';
import { CachedImage } from '#/views/components/images/CachedImage';
import { white } from '#/views/components/theme/palette';
import { AvatarImage } from '#/views/components/user/AvatarImage';
import { isBuiltInAvatar } from '#/views/components/user/BuiltInAvatar';

/** The picture of a level. Here a built-in level's own picture goes before any SVG that came with it. */
export function getAvatarSvg(avatar: Avatar | undefined, { width = 50, height = 50 } = {}) {
  if (!avatar) return null;
  const frame = { width, height, borderRadius: width / 2 };
  // With `||`, an empty `imageUrl` also falls through to the base64 image.
  const url = avatar.imageUrl || avatar.base64Image;
  if (url) {
    return (
      <View aria-hidden style={[styles.frame, frame]}>
        <CachedImage url={url} resizeMode="contain" style={styles.picture} />
      </View>
    );
  }
  // Works on a copy, so the avatar passed in keeps its SVG fields.
  const shown = isBuiltInAvatar(avatar.name) ? { ...avatar, svgImage: undefined, svgIcon: undefined } : avatar;
  return <AvatarImage avatar={shown} style={frame} />;
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: white },
  picture: { width: '100%', height: '100%' },
});
