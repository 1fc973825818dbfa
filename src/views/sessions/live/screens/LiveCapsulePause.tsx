/*
 * Tells the participants that the live session is paused, with an animated icon between the
 * lesson's title and a card of text. It keeps no state and only lays out what its props, the
 * translations and the screen height give.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLowScreen } from '#/models/app-context/screenSelectors';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { useAppSelector } from '#/store/hooks';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { darkGrey500, white } from '#/views/components/theme/palette';
import { PauseIcon } from '../../sessionIcons';
import { SessionWaitAnimation } from '../animations/SessionWaitAnimation';

/**
 * The lesson is optional, and without it the title is left out. The full stop after the card's
 * first line is added here, so a translation that ends with one would show two.
 */
export function LiveCapsulePause({ design, lesson }: { design: Design; lesson?: Lesson }) {
  const t = useTranslation();
  const isLow = useAppSelector(isLowScreen);

  return (
    <View style={[styles.screen, { backgroundColor: design.mainColor }]}>
      <View style={styles.column}>
        {lesson && <Text style={[styles.title, { color: design.mainColorText }]}>{lesson.title}</Text>}
        <SessionWaitAnimation Icon={PauseIcon} size={isLow ? 90 : 175} color={design.mainColorText} />
        <LiveRegion role="status" style={styles.card}>
          <Text style={[styles.line, styles.strong]}>{`${t('global-user:liveCapsuleQuizzInPauseTitle')}.`}</Text>
          <Text style={styles.line}>{t('global-user:liveCapsuleQuizzInPause')}</Text>
        </LiveRegion>
      </View>
    </View>
  );
}

/**
 * The column grows up to 550 and is then centred: in a screen 800 high, 125 stay free above and
 * below it, and the contents spread evenly inside.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', paddingHorizontal: 24 },
  column: { flex: 1, maxHeight: 550, alignItems: 'center', justifyContent: 'space-evenly' },
  title: { fontSize: 20, fontWeight: 'bold', textAlign: 'center' },
  card: {
    gap: 4,
    paddingHorizontal: 32,
    paddingVertical: 16,
    borderRadius: 8,
    backgroundColor: white,
    ...createElevationStyle(1),
  },
  line: { fontSize: 16, textAlign: 'center', color: darkGrey500 },
  strong: { fontWeight: 'bold' },
});
