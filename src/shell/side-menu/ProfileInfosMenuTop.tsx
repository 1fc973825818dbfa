import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import { getUserDisplayName } from '#/models/user/displayNames';
import type { RootState } from '#/store/types';
import { Text } from '#/views/components/text/Text';
import { PointsBadge } from '#/views/components/user/PointsBadge';
import { ProfileAvatarProgress } from '#/views/components/user/ProfileAvatarProgress';

type Props = { profile: RootState['userProfile']; design: Design; imageSize: number; circleSize?: number };

export function ProfileInfosMenuTop({ profile, design, imageSize, circleSize = 4 }: Props) {
  const { mainColor: color, mainColorText } = design;
  const name = getUserDisplayName(profile);
  const details = new Set([profile.alias !== name && profile.alias, profile.permalink].filter((line) => !!line));

  return (
    <View style={styles.row}>
      <ProfileAvatarProgress size={imageSize - circleSize} circleSize={circleSize} tintColor={color} hideScore />
      <View style={styles.texts}>
        {!!name && (
          <Text numberOfLines={1} style={[styles.name, { color }]}>
            {name}
          </Text>
        )}
        {[...details].map((line) => (
          <Text key={String(line)} numberOfLines={1} style={[styles.detail, { color }]}>
            {line}
          </Text>
        ))}
        <PointsBadge
          points={profile.points}
          design={design}
          backgroundColor={color}
          textColor={mainColorText}
          style={styles.points}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, maxHeight: 110, gap: 2, paddingTop: 5, paddingLeft: 8 },
  name: { fontSize: 16, lineHeight: 19, fontWeight: 'bold' },
  detail: { fontSize: 13 },
  points: { alignSelf: 'flex-start', height: 20, borderRadius: 10 },
});
