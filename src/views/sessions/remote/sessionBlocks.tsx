import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { alpha } from '#/models/design/colors';
import { formatSessionDate, getLiveSesssionCodeByType } from '#/models/sessions/sessionFields';
import { Text } from '#/views/components/text/Text';
import { darkGrey400, darkGrey500 } from '#/views/components/theme/palette';
import type { SessionScreenProps } from '../useSession';
import { LiveSessionChatButton } from './LiveSessionChatButton';

export function RemoteSessionTitle({ liveSession, lesson, design }: SessionScreenProps<'liveSession' | 'lesson'>) {
  const date = formatSessionDate(liveSession);
  return (
    <View>
      <Text numberOfLines={2} style={[styles.title, { color: design.mainColor }]}>
        {lesson.title}
      </Text>
      {!!date && <Text style={styles.date}>{date}</Text>}
    </View>
  );
}

export function RemoteSessionInfos({ liveSession, design }: SessionScreenProps<'liveSession'>) {
  const t = useTranslation();
  const code = getLiveSesssionCodeByType(liveSession, 'access');
  const value = [styles.value, { color: design.mainColor }];

  return (
    <View style={[styles.infos, { backgroundColor: alpha(design.mainColor, 0.15) }]}>
      <View style={styles.lines}>
        {!!code && (
          <Text selectable style={styles.line}>
            {`${t('global-user:liveCodeLabel')}: `}
            <Text style={value}>{code.toUpperCase()}</Text>
          </Text>
        )}
        <Text style={styles.line}>
          {`${t('global-user:liveConnectedUserNumber')}: `}
          <Text style={value}>{liveSession.resultData?.users ?? 0}</Text>
        </Text>
      </View>
      <LiveSessionChatButton lessonSessionId={liveSession._id} design={design} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
  date: { marginTop: 2, fontSize: 12, textAlign: 'center', color: darkGrey400 },
  infos: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14, paddingVertical: 10, borderRadius: 6 },
  lines: { flex: 1 },
  line: { fontSize: 13, lineHeight: 18, color: darkGrey500 },
  value: { fontWeight: 'bold' },
});
