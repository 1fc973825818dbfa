import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha, darken } from '#/models/design/colors';
import type { Avatar } from '#/models/profile/avatar';
import type { PointsHolder } from '#/models/profile/avatarLevels';
import { getAvatarProgress } from '#/models/profile/avatarLevels';
import { CloseButton } from '#/views/components/buttons/CloseButton';
import { IconButton } from '#/views/components/buttons/IconButton';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { Ring } from '#/views/components/progress/Ring';
import { Text } from '#/views/components/text/Text';
import { bodyText, secondaryText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { AvatarImage } from '#/views/components/user/AvatarImage';
import { PointsBadge } from '#/views/components/user/PointsBadge';

type Props = {
  avatar: Avatar;
  nextAvatar: Avatar | undefined;
  userAvatar: Avatar | undefined;
  profile: PointsHolder;
  width: number;
  isLarge: boolean;
  onClose: () => void;
};

/** One level. Until the learner has the points for it, a veil shows nothing but their number. */
export function AvatarLevelSlide({ avatar, nextAvatar, userAvatar, profile, width, isLarge, onClose }: Props) {
  const t = useTranslation();
  const design = useDesign();
  const { mainColor, mainColorText } = design;
  const points = profile.points ?? 0;
  const isLocked = points < avatar.points;

  return (
    <View style={[styles.card, { width }]}>
      <View aria-hidden={isLocked} style={styles.level}>
        <Ring
          size={154}
          thickness={3}
          fill={getAvatarProgress(points, avatar, nextAvatar)}
          color={mainColor}
          trackColor={darken(mainColorText, 0.3)}
        >
          <AvatarImage avatar={avatar} style={styles.picture} />
        </Ring>
        <PointsBadge
          design={design}
          points={avatar._id === userAvatar?._id ? points : avatar.points}
          backgroundColor={mainColor}
          textColor={mainColorText}
        />
        <Text numberOfLines={1} style={styles.name}>
          {avatar.name}
        </Text>
        <ScrollView>
          <Text style={styles.description}>{avatar.description}</Text>
        </ScrollView>
      </View>
      {isLarge && !isLocked && <CloseButton design={design} onPress={onClose} style={styles.close} />}
      {isLocked && (
        <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: alpha(mainColor, 0.98) }]}>
          <IconButton
            Icon={CloseIcon}
            fill={white}
            accessibilityLabel={t('global-user:close')}
            onPress={onClose}
            iconStyle={styles.cross}
            style={styles.close}
          />
          <PointsBadge design={design} points={avatar.points} backgroundColor={white} style={styles.threshold} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: 24, overflow: 'hidden', borderRadius: 12, backgroundColor: white },
  level: { flex: 1, alignItems: 'center', gap: 10 },
  picture: { width: 151, height: 151, borderRadius: 76 },
  name: { fontSize: 20, fontWeight: 'bold', color: bodyText },
  description: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: secondaryText },
  veil: { alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 19, height: 19 },
  threshold: { paddingHorizontal: 20, paddingVertical: 10, borderRadius: 20 },
});
