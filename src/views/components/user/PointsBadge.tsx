/*
 * Shows a number of points with its unit in a rounded pill, on request with a small profile
 * picture in front. It reads nothing from the store: the points, the design and the profile come
 * from the parent.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Text } from '#/views/components/text/Text';
import { veil80 } from '../theme/palette';
import { type PicturedUser, ProfilePicture } from './ProfilePicture';

type Props = {
  points?: number;
  design: Design;
  showProfilePic?: boolean;
  /**
   * Used only together with `showProfilePic`.
   */
  profile?: PicturedUser;
  backgroundColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function PointsBadge(props: Props) {
  // The defaults also apply when a parent passes `undefined` on, as `ProfileAvatarProgress` does
  // with a background it was not given. The text colour falls back to the main colour of the
  // design.
  const { points = 0, design, showProfilePic, profile, backgroundColor = veil80 } = props;
  // The count goes to the translation as well, so that the unit can follow the number.
  const t = useTranslation();
  return (
    <View style={[styles.pill, { backgroundColor }, props.style]}>
      {showProfilePic && <ProfilePicture profile={profile} size={24} />}
      <Text numberOfLines={1} style={[styles.text, { color: props.textColor ?? design.mainColor }, props.textStyle]}>
        {`${points} ${t('global-user:pointShort', { count: points })}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    marginTop: 5,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 16,
    overflow: 'hidden',
  },
  text: { fontSize: 14, lineHeight: 15, fontWeight: 'bold' },
});
