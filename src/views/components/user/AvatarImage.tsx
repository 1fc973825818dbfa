import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getImageUrlWithType } from '#/models/design/images';
import { MediaImageType } from '#/models/offline/mediaTypes';
import type { Avatar } from '#/models/profile/avatar';
import { getUserAvatar, type PointsHolder } from '#/models/profile/avatarLevels';
import { useAppSelector } from '#/store/hooks';
import { CachedImage } from '../images/CachedImage';
import { SvgFromXml } from '../images/SvgFromXml';
import { BuiltInAvatar } from './BuiltInAvatar';

type Props = { avatar: Avatar | undefined; style?: StyleProp<ViewStyle> };

/** The picture of a level, from whichever form the organisation gave it in. `style` gives it its size. */
export function AvatarImage({ avatar, style }: Props) {
  return (
    <View aria-hidden style={[styles.frame, style]}>
      <Picture avatar={avatar} />
    </View>
  );
}

/** The level that the profile's points reach; without a profile, that of the signed-in user. */
export function ProfileAvatarImage({ profile, style }: { profile?: PointsHolder; style?: StyleProp<ViewStyle> }) {
  const avatar = useAppSelector((state) => getUserAvatar(state, profile));
  return <AvatarImage avatar={avatar} style={style} />;
}

function Picture({ avatar }: Pick<Props, 'avatar'>) {
  const uri = getImageUrlWithType(avatar?.images, MediaImageType.SITE_LOW_RES) || avatar?.base64 || avatar?.base64Image;
  if (uri) return <CachedImage url={uri} style={styles.fill} />;

  const xml = avatar?.svgImage || avatar?.svgIcon;
  return xml ? <SvgFromXml xml={xml} style={styles.fill} /> : <BuiltInAvatar name={avatar?.name} />;
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
});
