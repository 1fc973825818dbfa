import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Avatar } from '#/models/profile/avatar';
import { ErrorBoundary } from '#/views/components/ErrorBoundary';
import { Text } from '#/views/components/text/Text';
import { AvatarImage } from '#/views/components/user/AvatarImage';

type Props = {
  avatar: Avatar | undefined;
  points: number | undefined;
  design: Design;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function AvatarEvolutionPicture({ avatar, points, design, style, imageStyle, textStyle }: Props) {
  const t = useTranslation();
  return (
    <ErrorBoundary>
      <View style={[styles.root, style]}>
        <AvatarImage avatar={avatar} style={[styles.picture, imageStyle]} />
        {!!points && (
          <Text style={[styles.points, { color: design.mainColor }, textStyle]}>
            {`${points} ${t('global-user:pointShort', { count: points })}`}
          </Text>
        )}
      </View>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: 6 },
  picture: { width: 90, height: 90, borderRadius: 45 },
  points: { fontSize: 15, fontWeight: 'bold' },
});
