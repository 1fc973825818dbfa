/*
 * Draws one toast: a pressable row with the text, or the caller's own renderer, and a cross at its
 * end. It holds no state and no timer; the whole row, not just the cross, reports the press, and
 * the owner decides what closing means.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { ToastOptions } from '#/services/toasts/toast';
import { Touchable } from '../buttons/Touchable';
import { CloseIcon } from '../icons/CloseIcon';
import { useLegibleGround } from '../text/legible';
import { Text } from '../text/Text';
import { elevationStyles } from '../theme/elevation';
import { white } from '../theme/palette';

/**
 * Caps the height of the row and also gives `ToastContainer` its sliding distance. A toast taller
 * than this would still be partly in view when it should be away.
 */
export const toastHeight = 62;

type Props = Pick<ToastOptions, 'text' | 'size' | 'style' | 'CustomInnerRendrer'> & {
  textStyle?: StyleProp<TextStyle>;
  textColor?: string;
  closeIconColor?: string;
  /** The background. */
  color?: string;
  /**
   * Without it the row is disabled, though the cross is still drawn. A custom renderer gets the
   * same function as `onClose`.
   */
  onPress?: () => void;
};

export function ToastView(props: Props) {
  const { text, textColor = white, color = 'transparent', onPress, CustomInnerRendrer } = props;
  const backgroundColor = useLegibleGround(color, textColor);
  return (
    <Touchable
      disabled={!onPress}
      onPress={onPress}
      activeOpacity={0.85}
      style={[styles.body, props.size === 'big' && styles.big, { backgroundColor }, props.style]}
    >
      <View style={styles.content}>
        {CustomInnerRendrer ? (
          <CustomInnerRendrer onClose={onPress} text={text} />
        ) : (
          <Text numberOfLines={2} style={[styles.text, { color: textColor }, props.textStyle]}>
            {text}
          </Text>
        )}
      </View>
      <CloseIcon fill={props.closeIconColor ?? textColor} style={styles.cross} />
    </Touchable>
  );
}

/**
 * Two lines of text take 40, and with the padding 60, which just fits under the cap of 62.
 */
const styles = StyleSheet.create({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 48,
    maxHeight: toastHeight,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 10,
    ...elevationStyles.lvl3,
  },
  big: { maxWidth: 500, height: 82 },
  content: { flexShrink: 1 },
  text: { fontSize: 15, lineHeight: 20, fontWeight: '500' },
  cross: { width: 14, height: 14 },
});
