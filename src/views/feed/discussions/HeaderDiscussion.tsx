/*
 * Draws a back header with a title and, under it, a band of text. The band depends on the user's
 * name alone: a subtitle without a name shows nothing. An empty title or subtitle counts as
 * missing and gives way to the generic text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { BackHeader } from '#/views/components/page/header/BackHeader';
import { Text } from '#/views/components/text/Text';
import { darkGrey400, lightGrey100 } from '#/views/components/theme/palette';

type Props = { title?: string; subtitle?: string; userName?: string; containerStyle?: StyleProp<ViewStyle> };

export function HeaderDiscussion({ title, subtitle, userName, containerStyle }: Props) {
  const t = useTranslation();
  return (
    <View style={[styles.header, containerStyle]}>
      <BackHeader title={title || t('global-user:chat.headerComments.title')} />
      {!!userName && (
        <Text style={styles.band}>
          {subtitle || t('global-user:chat.headerComments.subtitle.generic', { userName })}
        </Text>
      )}
    </View>
  );
}

/**
 * The header is lifted above its siblings, so that it is drawn over them where they overlap.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  band: { padding: 8, fontSize: 12, textAlign: 'center', color: darkGrey400, backgroundColor: lightGrey100 },
});
