import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { LessonSession, SessionRankingLine } from '#/models/sessions/lessonSession';
import { getLessonSessionRankings } from '#/models/sessions/live/rankings';
import { getNbrOfSignatureNeeded, getSessionNumberOfSignatures } from '#/models/sessions/signatures';
import { Text } from '#/views/components/text/Text';
import { altDangerousRed, darkGrey500, divider, lightGrey } from '#/views/components/theme/palette';
import { NegativeIcon, PositiveIcon } from '../sessionIcons';
import type { SessionScreenProps } from '../useSession';

type Props = { lessonSession: LessonSession; design: Design };

export function LiveCapsuleSignatureUserList({ liveSession, design }: SessionScreenProps<'liveSession'>) {
  return <SignatureList lessonSession={liveSession} design={design} />;
}

/** Who has signed, and who has not yet. */
export function SignatureList(props: Props) {
  return (
    <FlatList
      tabIndex={0}
      data={getLessonSessionRankings(props.lessonSession)}
      keyExtractor={({ userId }) => userId}
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      windowSize={3}
      bounces={false}
      ListHeaderComponent={<Header {...props} />}
      renderItem={({ item }) => <Line userName={item.userName} isSigned={item.isSigned} />}
      contentContainerStyle={styles.list}
    />
  );
}

function Header({ lessonSession, design }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.header}>
      <Text role="heading" aria-level={2} style={[styles.text, styles.title]}>
        {t('global-user:session.sessionList.headerTitle')}
      </Text>
      <Text style={styles.text}>{t('global-user:session.sessionList.headerDescription')}</Text>
      <Text style={styles.text}>
        {t('global-user:session.sessionList.headerSigningPeople')}
        <Text
          style={[styles.bold, { color: design.mainColor }]}
        >{` ${getSessionNumberOfSignatures(lessonSession)} `}</Text>
        {`${t('global-user:on')} `}
        <Text style={styles.bold}>{getNbrOfSignatureNeeded(lessonSession)}</Text>
      </Text>
      <View style={[styles.row, styles.columns]}>
        <Text style={[styles.text, styles.bold, styles.name]}>
          {t('global-user:session.sessionList.columns.alias')}
        </Text>
        <View style={styles.state}>
          <Text style={[styles.text, styles.bold]}>{t('global-user:session.sessionList.columns.signature')}</Text>
        </View>
      </View>
    </View>
  );
}

function Line({ userName, isSigned }: Pick<SessionRankingLine, 'userName' | 'isSigned'>) {
  const t = useTranslation();
  const label = t(isSigned ? 'global-user:accessibilityLabel.signed' : 'global-user:accessibilityLabel.notSigned');
  return (
    <View style={styles.row}>
      <Text numberOfLines={2} style={[styles.text, styles.name]}>
        {userName}
      </Text>
      <View accessible role="img" aria-label={label} style={styles.state}>
        {isSigned ? (
          <PositiveIcon fill="#4BB543" style={styles.icon} />
        ) : (
          <NegativeIcon fill={altDangerousRed} style={styles.icon} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 24 },
  header: { gap: 10 },
  title: { fontSize: 18, fontWeight: 'bold' },
  text: { fontSize: 14, color: darkGrey500 },
  bold: { fontWeight: 'bold' },
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderBottomWidth: 1,
    borderColor: divider,
  },
  columns: { marginTop: 6, backgroundColor: lightGrey },
  name: { flex: 1 },
  state: { width: 90, alignItems: 'center' },
  icon: { width: 22, height: 22 },
});
