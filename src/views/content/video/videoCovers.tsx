/*
 * Provides the covers for a video frame: a spinner, the same spinner with a fade, and a black
 * failure screen. Each fills its parent absolutely, so it has to stand inside the frame it covers.
 * The spinners let touches through to what lies beneath, whereas the failure cover takes the press
 * itself when it can retry.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import * as Animatable from '#/views/components/animation/animatable';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CircleFadeSpinner } from '#/views/components/loaders/spinners';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { Text } from '#/views/components/text/Text';
import { alertColor, black, white } from '#/views/components/theme/palette';

export const VideoSpinner = () => (
  <View style={[StyleSheet.absoluteFill, styles.centred, styles.untouchable]}>
    <CircleFadeSpinner size={35} color={white} />
  </View>
);

/**
 * Hide it through `isShown` and keep the component rendered: `fadeOut` plays on that change, and
 * removing the component outright would cut it off.
 */
export const VideoLoader = ({ isShown }: { isShown: boolean }) => (
  <Animatable.View
    mounted={isShown}
    animation="fadeIn"
    unmountAnimation="fadeOut"
    style={[StyleSheet.absoluteFill, styles.untouchable]}
  >
    <VideoSpinner />
  </Animatable.View>
);

/** With `onRetry` the whole frame is a button. */
export function VideoFailure({ onRetry }: { onRetry?: () => void }) {
  const t = useTranslation();
  const style = [StyleSheet.absoluteFill, styles.centred, styles.failure];
  // With nothing to press, the message goes into an alert region, which screen readers can
  // announce without the focus.
  if (!onRetry)
    return (
      <LiveRegion role="alert" style={style}>
        <Text style={styles.message}>{t('global-user:toast.error')}</Text>
      </LiveRegion>
    );
  return (
    <Touchable style={style} onPress={onRetry}>
      <Text style={styles.retry}>{t('global-user:retry')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  failure: { padding: 24, backgroundColor: black },
  message: { color: white, textAlign: 'center' },
  retry: { fontSize: 16, fontWeight: 'bold', color: alertColor },
});
