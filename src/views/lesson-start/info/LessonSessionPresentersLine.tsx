import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isEmpty } from '#/models/helpers/collections';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { AuthorLine } from '#/views/catalogue/authors/AuthorLine';
import type { LineProps } from '#/views/catalogue/lessons/info/infoLines';
import { Text } from '#/views/components/text/Text';
import { darkBlue500 } from '#/views/components/theme/palette';

type Props = LineProps & {
  lessonSession: LessonSession | undefined;
  enableGoToProfile?: boolean;
  iconTextInfoStyle?: StyleProp<ViewStyle>;
};

export function LessonSessionPresentersLine({ lessonSession, style, textStyle, iconTextInfoStyle, ...line }: Props) {
  const t = useTranslation();
  const presenter = lessonSession?.presentersData?.[0];
  if (!presenter || isEmpty(presenter)) return null;

  return (
    <View style={[styles.row, style]}>
      <Text style={[styles.label, textStyle]}>{t('global-user:lessonsSessions.sessionPresentedByLabel')}</Text>
      <AuthorLine
        inverted
        profileImageSize={18}
        textColor={darkBlue500}
        iconColor={darkBlue500}
        {...line}
        author={{ _id: presenter._userId, ...presenter }}
        style={iconTextInfoStyle}
        textStyle={[styles.alias, textStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  label: { fontSize: 14, color: darkBlue500 },
  alias: { fontSize: 14, fontWeight: '600', textDecorationLine: 'underline' },
});
