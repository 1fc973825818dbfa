/*
 * Draws a notification panel with an optional cross, title, text and children, and slides it in
 * once when it mounts. The colours come from the level, or from the caller when the level has
 * none. The panel keeps no timer and never removes itself: the cross only calls `close`, and the
 * owner has to unmount the panel.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { IPopupNotification } from '#/models/portals/popupNotification';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { Text } from '#/views/components/text/Text';
import { LiveRegion } from '../text/LiveRegion';
import { black, noticeText } from '../theme/palette';

export const constants = { success: 'success', error: 'error', warning: 'warning', info: 'info' } as const;

/**
 * The id and the duration are left out because the panel uses neither; they concern whoever shows
 * and removes it.
 */
type Props = Omit<IPopupNotification, 'id' | 'duration'> & {
  /** Without it there is no cross. */
  close?: () => void;
  /** The panel stands where its parent puts it. */
  static?: boolean;
};

/**
 * `bad` has colours here but no entry in `constants`.
 */
const LEVEL_COLORS = {
  success: { background: '#95e984', text: '#0d951f' },
  error: { background: '#e98484', text: '#950d0d' },
  info: { background: '#84d7e9', text: noticeText },
  warning: { background: '#e9cd84', text: '#cfa100' },
  bad: { background: '#E8E8E8', text: '#9B9B9B' },
};

/** A panel that slides in from the left edge. */
export function PopupNotification(props: Props) {
  // A known level wins over `backgroundColor` and `textColor`, which count only when the level is
  // absent or has no colours here.
  const { level, title, text, close, style, children } = props;
  const t = useTranslation();
  const { height } = useWindowDimensions();
  const translateX = useAnimationValue(-200);
  const colors = (level && LEVEL_COLORS[level]) ?? { background: props.backgroundColor, text: props.textColor };

  // The spring runs from -200 to 0, and the clamping stops it at 0, so the panel does not swing
  // past its place. The cleanup stops a slide that is still running when the panel unmounts.
  useEffect(() => {
    const slide = Animated.spring(translateX, { toValue: 0, overshootClamping: true, useNativeDriver: NATIVE_DRIVER });
    slide.start();
    return slide.stop;
  }, [translateX]);

  // A caller that places the panel by its top would otherwise stretch it down to the default place.
  const bottom = StyleSheet.flatten(style)?.top === undefined ? height * 0.1 : undefined;

  // The order of the styles matters: the caller's `style` can override the look and the place, but
  // the transform comes last so that it cannot cancel the slide. In a window 800 high the panel is
  // at least 160 high and, when it floats, stands 80 above the bottom. The children come after the
  // alert region, not inside it.
  return (
    <Animated.View
      style={[
        styles.panel,
        { minHeight: height * 0.2, backgroundColor: colors.background },
        !props.static && [styles.floating, { bottom }],
        style,
        { transform: [{ translateX }] },
      ]}
    >
      {close && (
        <Touchable aria-label={t('global-user:close')} onPress={close} style={styles.cross}>
          <CloseIcon fill={black} style={styles.crossIcon} />
        </Touchable>
      )}
      <LiveRegion role="alert" style={styles.texts}>
        {!!title && <Text style={[styles.title, { color: colors.text }]}>{title}</Text>}
        {!!text && <Text style={[styles.text, { color: colors.text }]}>{text}</Text>}
      </LiveRegion>
      {children}
    </Animated.View>
  );
}

/**
 * The cross takes 35 from the panel's corner, a 15 icon with 10 of padding around it. As the
 * content starts 20 in, the cross reaches 15 into it, and the title's right margin of 30 keeps the
 * two apart.
 */
const styles = StyleSheet.create({
  texts: { gap: 10 },
  panel: {
    maxWidth: 400,
    justifyContent: 'center',
    gap: 10,
    padding: 20,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    boxShadow: '2px 2px 8px rgba(0, 0, 0, 0.5)',
  },
  floating: { position: 'absolute', left: 0, zIndex: 10 },
  cross: { position: 'absolute', top: 0, right: 0, padding: 10, zIndex: 1 },
  crossIcon: { width: 15, height: 15 },
  title: { marginRight: 30, fontSize: 20, fontWeight: 'bold' },
  text: { fontSize: 12, fontWeight: '500' },
});
