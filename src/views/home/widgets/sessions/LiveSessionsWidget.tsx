import Radio from 'lucide-react-native/icons/radio';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { isLargeScreen } from '#/models/app-context/screenSelectors';
import { currentLiveSessions } from '#/models/sessions/liveSessions';
import { getOngoingLiveSessions } from '#/models/sessions/ongoingSessions';
import { goToLiveSessionsList } from '#/navigation/actions/pages';
import { refreshLessonLiveSessions } from '#/services/lesson-sessions/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { useNow } from '#/views/components/hooks/useMinute';
import { useRefreshOnMount } from '#/views/components/hooks/useRefreshOnMount';
import { lineIcon } from '#/views/components/icons/icon';
import { PulseSpinner } from '#/views/components/loaders/spinners';
import { Text } from '#/views/components/text/Text';
import { elevationStyles } from '#/views/components/theme/elevation';
import type { WidgetProps } from '../widgetProps';

const LiveIcon = lineIcon(Radio);

/** How many live sessions are under way, if any is. */
export function LiveSessionsWidget({ design, containerStyle }: WidgetProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isLarge = useAppSelector(isLargeScreen);
  const count = getOngoingLiveSessions(useAppSelector(currentLiveSessions), useNow()).length;
  useRefreshOnMount(refreshLessonLiveSessions);
  if (count === 0) return null;

  const color = design.mainColorText;
  return (
    <View style={containerStyle}>
      <Touchable
        onPress={() => dispatch(goToLiveSessionsList())}
        style={[styles.card, isLarge && styles.large, { backgroundColor: design.mainColor }]}
      >
        <View style={styles.texts}>
          <Text style={[styles.count, { color }]}>{`${count} ${t('global-user:liveSession', { count })}`}</Text>
          <Text numberOfLines={2} style={{ color }}>
            {t('global-user:liveWidgetDescription')}
          </Text>
        </View>
        <View aria-hidden style={styles.animation}>
          <PulseSpinner size={60} color={color} style={styles.pulse} />
          <LiveIcon fill={color} style={styles.icon} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 5,
    ...elevationStyles.lvl3,
  },
  large: { alignSelf: 'center', minWidth: 400 },
  texts: { flex: 1, gap: 5 },
  count: { fontSize: 16, fontWeight: 'bold' },
  animation: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  pulse: { position: 'absolute', opacity: 0.5 },
  icon: { width: 36, height: 36 },
});
