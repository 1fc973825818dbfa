import { StyleSheet, View } from 'react-native';
import { canUserChangeProfilePicture } from '#/models/app-context/memberOptions';
import { getUserAvatarProgress } from '#/models/profile/avatarLevels';
import { getUserProfilePicture } from '#/models/user/userRules';
import { useAppSelector } from '#/store/hooks';
import { SweepingRing } from '#/views/components/progress/SweepingRing';
import { darkGrey100, neutral00, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { ProfilePicture } from '#/views/components/user/ProfilePicture';
import type { ProfileProps } from '../page/profilePageProps';
import { UserProfileEditPictureButton } from './UserProfileEditPictureButton';

/** The picture on its white disc, as both layouts show it. */
export function ProfilePortrait({ profile, isOwnUserProfile, isLoading }: ProfileProps) {
  const isEditable = useAppSelector(canUserChangeProfilePicture);
  return (
    <View style={styles.disc}>
      <ProfileImageProgression
        profile={profile}
        size={136}
        isLoading={isLoading}
        canEditPicture={isOwnUserProfile && isEditable}
      />
    </View>
  );
}

type Props = Pick<ProfileProps, 'profile' | 'isLoading'> & { size: number; canEditPicture?: boolean };

/** A user's picture in a ring that fills on their way to the next avatar. */
function ProfileImageProgression({ profile, size, canEditPicture, isLoading }: Props) {
  const { mainColor } = useDesign();
  const progress = useAppSelector((state) => getUserAvatarProgress(state, profile));
  if (isLoading) return <ProfileImageProgressionLoader size={size} />;
  return (
    <View>
      <SweepingRing size={size} thickness={4} fill={progress} color={mainColor} trackColor={darkGrey100}>
        <ProfilePicture profile={profile} size={size - 16} fallbackToAvatar />
      </SweepingRing>
      {canEditPicture && (
        <UserProfileEditPictureButton hasPicture={Boolean(getUserProfilePicture(profile))} style={styles.edit} />
      )}
    </View>
  );
}

function ProfileImageProgressionLoader({ size }: { size: number }) {
  return <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: neutral00 }} />;
}

const styles = StyleSheet.create({
  disc: { padding: 4, borderRadius: 72, backgroundColor: white },
  edit: { position: 'absolute', right: 0, bottom: 0 },
});
