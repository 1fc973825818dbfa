import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getUserDisplayName } from '#/models/user/displayNames';
import { getUserProfile } from '#/models/user/selectors';
import { useAppSelector } from '#/store/hooks';
import { Text } from '#/views/components/text/Text';
import { darkGrey500 } from '#/views/components/theme/palette';
import { LearnerAvatar } from '../LearnerAvatar';
import { sceneStyles } from '../sceneStyles';

export function SidebarProfileCard({ children }: { children: ReactNode }) {
  const name = useAppSelector((state) => getUserDisplayName(getUserProfile(state)));
  return (
    <View style={[sceneStyles.card, styles.card]}>
      <LearnerAvatar />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, padding: 20 },
  name: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: darkGrey500 },
});
