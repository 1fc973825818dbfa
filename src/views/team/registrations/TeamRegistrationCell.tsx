import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getInterfaceLocale } from '#/models/language/selectors';
import type { SessionRow } from '#/models/manager/registrations';
import type { RegistrationDecision } from '#/services/manager/actions';
import { useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { Text } from '#/views/components/text/Text';
import { darkGrey400, lightGrey100, neutral20 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { UserIcon } from '../teamIcons';
import { TeamRegistrationUserCell } from './TeamRegistrationUserCell';

const TEXTS = 'global-user:lessonsSessions.managers.session';

const ExpandIcon = lineIcon(ChevronDown);
const CollapseIcon = lineIcon(ChevronUp);

type Props = {
  session: SessionRow;
  isExpanded: boolean;
  onToggle: () => void;
  onChangeStatus: (decision: RegistrationDecision) => void;
};

/** A session's card, which opens on its registrations. */
export function TeamRegistrationCell({ session, isExpanded, onToggle, onChangeStatus }: Props) {
  const { sessionId, sessionTitle, startDate, registrations } = session;
  const t = useTranslation();
  const { mainColor } = useDesign();
  const locale = useAppSelector(getInterfaceLocale) ?? 'en';
  const start = startDate && dayjs(startDate).locale(locale);
  const Arrow = isExpanded ? CollapseIcon : ExpandIcon;

  return (
    <View style={styles.card}>
      <Touchable accessibilityState={{ expanded: isExpanded }} onPress={onToggle} style={styles.head}>
        <View style={styles.row}>
          <Text style={[styles.title, { color: mainColor }]}>{sessionTitle}</Text>
          <Arrow fill={mainColor} />
        </View>
        {start ? (
          <Text style={styles.text}>
            {t(`${TEXTS}.startDate`, { date: start.format('DD MMMM YYYY'), time: start.format('LT') })}
          </Text>
        ) : null}
        <View style={styles.row}>
          <UserIcon fill={darkGrey400} style={styles.icon} />
          <Text style={styles.text}>{t(`${TEXTS}.registrations.nbOfRequests`, { nb: registrations.length })}</Text>
        </View>
      </Touchable>
      {isExpanded && (
        <View style={styles.registrations}>
          {registrations.map(({ userId, user, status }) => (
            <TeamRegistrationUserCell
              key={userId}
              user={user}
              status={status}
              onChangeStatus={(chosen) => onChangeStatus({ sessionId, userId, status: chosen })}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 15, borderColor: neutral20 },
  head: { gap: 6, padding: 16, borderRadius: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontSize: 16, fontWeight: '600' },
  text: { fontSize: 14, color: darkGrey400 },
  icon: { width: 15, height: 15 },
  registrations: { gap: 12, marginHorizontal: 16, paddingVertical: 14, borderTopWidth: 2, borderColor: lightGrey100 },
});
