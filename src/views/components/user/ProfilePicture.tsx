import CircleUser from 'lucide-react-native/icons/circle-user-round';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isOwnUserProfile } from '#/models/profile/selectors';
import type { Id, TypedImage } from '#/models/types';
import { getUserProfilePicture } from '#/models/user/userRules';
import { pushUserProfilePage } from '#/navigation/actions/people';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { CachedImage } from '#/views/components/images/CachedImage';
import { bodyText, pictureBackground } from '../theme/palette';
import { ProfileAvatarImage } from './AvatarImage';

/** Any record that stands for a user: a profile, an author, a row of a ranking. */
export type PicturedUser = {
  readonly _id?: Id;
  readonly _userId?: Id;
  readonly userImg?: readonly TypedImage[];
  readonly img?: readonly TypedImage[];
  readonly points?: number;
  readonly score?: number;
};

type Props = {
  profile?: PicturedUser;
  /** Takes the place of the record's picture. */
  imageUrl?: string;
  size: number;
  style?: StyleProp<ViewStyle>;
  /** Without a photo, the avatar that the user's points reach, rather than a silhouette. */
  fallbackToAvatar?: boolean;
  goToProfileOnPress?: boolean;
};

const Silhouette = lineIcon(CircleUser, { strokeWidth: 1.25 });

export function ProfilePicture({ goToProfileOnPress, ...picture }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const profileId = picture.profile?._userId ?? picture.profile?._id;
  // Most pictures stand inside a row that is a button itself.
  if (!goToProfileOnPress || !profileId) return <Picture {...picture} />;

  const label = t('global-user:rankingModes.userGlobalScore');
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityHint={label}
      onPress={() => dispatch(pushUserProfilePage({ profileId }))}
    >
      <Picture {...picture} />
    </Touchable>
  );
}

function Picture({ profile, imageUrl, size, style, fallbackToAvatar }: Props) {
  const isSelf = useAppSelector((state) => isOwnUserProfile(state, profile?._userId ?? profile?._id));
  const uri = imageUrl || getUserProfilePicture(profile);
  const disc = { width: size, height: size, maxWidth: size, maxHeight: size, borderRadius: size / 2 };
  if (!uri && !fallbackToAvatar) return <Silhouette fill={bodyText} style={[disc, style]} />;

  return (
    <View aria-hidden style={[styles.disc, disc, style]}>
      {uri ? (
        <CachedImage url={uri} style={styles.picture} />
      ) : (
        // A ranking of one lesson has other points, and would give the learner another face.
        <ProfileAvatarImage profile={isSelf ? undefined : profile} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { overflow: 'hidden', backgroundColor: pictureBackground },
  picture: { width: '100%', height: '100%' },
});
