import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { humanizeSeconds } from '#/models/chapters/chapterDuration';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { getSessionDate } from '#/models/sessions/sessionFields';
import type { IconComponent } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkBlue100, darkBlue400 } from '#/views/components/theme/palette';
import { CalendarIcon, ClockIcon } from '../sessionIcons';

type Props = { session: LessonSession; style?: StyleProp<ViewStyle> };

/** When it starts, and how long it lasts. */
export function SessionDateCards({
  session,
  durationStyle,
}: {
  session: LessonSession;
  durationStyle?: StyleProp<ViewStyle>;
}) {
  if (!session.startDate) return null;
  return (
    <View style={styles.row}>
      <StartDateCardIndicator session={session} style={styles.free} />
      {!!session.endDate && <DurationCardIndicator session={session} style={durationStyle} />}
    </View>
  );
}

export function StartDateCardIndicator({ session, style }: Props) {
  const t = useTranslation();
  const start = dayjs(getSessionDate(session));
  const end = session.endDate ? dayjs(session.endDate) : undefined;
  const isShort = end !== undefined && end.diff(start, 'day') < 1;

  return (
    <Card Icon={CalendarIcon} style={style}>
      <Text style={styles.bold}>{start.format('ddd D MMM')}</Text>
      {` ${t(isShort ? 'global-user:fromTime' : 'global-user:atTime')} `}
      <Text style={styles.bold}>{start.format('HH:mm')}</Text>
      {isShort && ` ${t('global-user:toTime')} `}
      {isShort && <Text style={styles.bold}>{end.format('HH:mm')}</Text>}
    </Card>
  );
}

function DurationCardIndicator({ session, style }: Props) {
  return (
    <Card Icon={ClockIcon} style={style}>
      <Text style={styles.bold}>{humanizeSeconds(dayjs(session.endDate).diff(session.startDate, 'second'))}</Text>
    </Card>
  );
}

function Card({ Icon, style, children }: { Icon: IconComponent; style: Props['style']; children: ReactNode }) {
  return (
    <View style={[styles.card, style]}>
      <Icon fill={darkBlue400} style={styles.icon} />
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap: 8 },
  free: { flex: 1 },
  card: {
    minHeight: 58,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: darkBlue100,
  },
  icon: { width: 14, height: 14 },
  text: { fontSize: 14, textAlign: 'center', color: darkBlue400 },
  bold: { fontWeight: 'bold' },
});
