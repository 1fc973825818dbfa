import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { MessageIcon } from '#/views/components/icons/MessageIcon';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { darkGrey400 } from '#/views/components/theme/palette';
import { LessonStartHyperLink } from '../sections/LessonStartHyperLink';
import { useCommentsLabel } from '../sections/useCommentsLabel';

type Props = { lesson: Lesson; onLinkPress: () => void; containerStyle?: StyleProp<ViewStyle> };

export function LessonStartCommentsContent({ lesson, onLinkPress, containerStyle }: Props) {
  const t = useTranslation();
  return (
    <View style={[styles.row, containerStyle]}>
      <IconTextInfo
        text={useCommentsLabel(lesson)}
        Icon={MessageIcon}
        iconSize={20}
        iconColor={darkGrey400}
        textColor={darkGrey400}
        textStyle={styles.count}
        style={styles.pair}
        onPress={onLinkPress}
      />
      <LessonStartHyperLink label={t('global-user:seeComments')} onPress={onLinkPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pair: { gap: 8 },
  count: { fontWeight: 'bold' },
});
