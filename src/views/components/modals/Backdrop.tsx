/*
 * Covers its parent with a dimming layer that can fade with an animated value and, given
 * `onPress`, takes a press to dismiss. It also hands its colour and opacity to `useWindowEdges`.
 */
import { Animated, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { useOwnPress } from '../hooks/useOwnPress';
import { useWindowEdges } from '../page/windowEdges';
import { scrim } from '../theme/palette';
import { useIsAboveHost } from './ModalHost';

type Props = { opacity?: Animated.Value; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** Dims what lies beneath a modal, and keeps touches from it. */
export function Backdrop({ opacity, onPress, style }: Props) {
  const t = useTranslation();
  // A double press that opens a modal would close it again.
  const press = useOwnPress(onPress);
  // Flattened because `style` may be nested or carry its own background; the later one wins, as it
  // does on the view.
  const { backgroundColor } = StyleSheet.flatten([styles.dim, style]);
  // The hook runs on every render, as hooks must; the condition goes into its argument instead,
  // where undefined stands for no colour.
  useWindowEdges(useIsAboveHost() ? backgroundColor : undefined, opacity);
  return (
    <Animated.View
      {...{ dataSet: { backdrop: '' } }}
      style={[StyleSheet.absoluteFill, styles.dim, style, opacity && { opacity }]}
    >
      {onPress && (
        <Pressable
          role="button"
          aria-label={t('global-user:accessibilityLabel.dismiss')}
          tabIndex={-1}
          onPress={press}
          style={styles.target}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: scrim },
  target: { flex: 1, cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
});
