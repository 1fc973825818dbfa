/*
 * Shows who is connected, which lesson is coming and where it takes place, until the live session
 * starts. Everything comes from the session and lesson props, so a new participant count appears
 * with the next render. The contents scroll where the window is too low for them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getWindowDimensions } from '#/models/app-context/screenSelectors';
import { formatSessionDate } from '#/models/sessions/sessionFields';
import { useAppSelector } from '#/store/hooks';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import { darkGrey100, darkGrey500 } from '#/views/components/theme/palette';
import { LiveIcon, ParticipantsIcon } from '../../sessionIcons';
import type { SessionScreenProps } from '../../useSession';
import { SessionWaitAnimation } from '../animations/SessionWaitAnimation';

/**
 * Compared with the window's height, this height included: at 700 the animation is 180 large, at
 * 699 it is 130.
 */
const TALL_WINDOW = 700;

export function LiveCapsuleWait({ liveSession, lesson, design }: SessionScreenProps<'liveSession' | 'lesson'>) {
  const t = useTranslation();
  const { height } = useAppSelector(getWindowDimensions);
  // The card swaps the design's two colours: its background is the text colour of the screen, so
  // its headings need the main colour to stand out.
  const ink = { color: design.mainColor };
  // Before any result data has arrived, the count reads 0 instead of "undefined".
  const connected = `${liveSession.resultData?.users ?? 0} ${t('global-user:liveConnectedUserNumber')}`;

  // The tabIndex lets keyboard users focus the scroll area and move through it.
  return (
    <ScrollView tabIndex={0} style={{ backgroundColor: design.mainColor }} contentContainerStyle={styles.screen}>
      <SessionWaitAnimation Icon={LiveIcon} size={height >= TALL_WINDOW ? 180 : 130} color={design.mainColorText} />
      <View style={[styles.card, { backgroundColor: design.mainColorText }]}>
        <Text style={[styles.heading, ink]}>{t('global-user:liveWillStartSoon')}</Text>
        <IconTextInfo
          Icon={ParticipantsIcon}
          iconSize={22}
          text={connected}
          textStyle={styles.text}
          style={styles.users}
        />
        <View style={styles.separator} />
        <Text numberOfLines={3} style={[styles.heading, ink]}>
          {lesson.title}
        </Text>
        <Text style={[styles.text, styles.date]}>{formatSessionDate(liveSession)}</Text>
        <Place label={t('global-user:liveLocationNameLabel')} value={liveSession.location?.name} />
        <Place label={t('global-user:liveRoomNameLabel')} value={liveSession.location?.room} />
      </View>
    </ScrollView>
  );
}

/**
 * The label goes away together with its value, so a session without a room, or with an empty room
 * name, does not show a lone heading.
 */
function Place({ label, value }: { label: string; value: string | undefined }) {
  if (!value) return null;
  return (
    <View>
      <Text style={[styles.text, styles.label]}>{label}</Text>
      <Text numberOfLines={2} style={styles.text}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The flexGrow of screen makes the content at least as high as the scroll area, which is what lets
 * a short card sit in the middle; higher content simply scrolls.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  card: {
    width: '100%',
    maxWidth: 380,
    maxHeight: 400,
    alignItems: 'center',
    gap: 10,
    padding: 20,
    borderRadius: 10,
    ...elevationStyles.lvl3,
  },
  heading: { fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  users: { gap: 8 },
  separator: { alignSelf: 'stretch', height: 1, backgroundColor: darkGrey100 },
  text: { fontSize: 14, textAlign: 'center', color: darkGrey500 },
  date: { fontSize: 12 },
  label: { fontWeight: 'bold' },
});
