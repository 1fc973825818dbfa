import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { INK, readSignatureImage, toSignatureImage } from '#/models/sessions/signatureImage';
import { OWN_GESTURES } from '#/views/components/gestures/dragStyles';
import { onKeys } from '#/views/components/gestures/onKeys';
import { useLayout } from '#/views/components/hooks/useLayout';

type Props = {
  /** An image that this pad has made. Without one the pad is blank. */
  signatureBase64: string | undefined;
  /** After each stroke, with the whole drawing. */
  onChange: (signatureBase64: string) => void;
};

/** An arrow key draws a line of that length. */
const KEY_STROKE = 8;

/** Drawn on with a finger, the mouse or the arrow keys. */
export function SignaturePad({ signatureBase64, onChange }: Props) {
  const t = useTranslation();
  const { width, height, onLayout } = useLayout();
  const [stroke, setStroke] = useState('');
  const pen = useRef({ left: 0, top: 0, stroke: '' });
  const drawn = readSignatureImage(signatureBase64);
  // When the phone is turned, what has been drawn shrinks until it fits.
  const scale = (drawn && Math.min(width / drawn.width, height / drawn.height, 1)) || 1;
  const path = drawn?.path ?? '';
  const frame = { width: width / scale, height: height / scale };

  const draw = (command: 'M' | 'L', { nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    const point = [pageX - pen.current.left, pageY - pen.current.top].map((at) => (at / scale).toFixed(1)).join(' ');
    pen.current.stroke += `${command}${point}`;
    setStroke(pen.current.stroke);
  };
  const begin = (event: GestureResponderEvent) => {
    const { pageX, pageY, locationX, locationY } = event.nativeEvent;
    pen.current = { left: pageX - locationX, top: pageY - locationY, stroke: '' };
    draw('M', event);
    draw('L', event);
    // On android this keeps a native view from taking the gesture.
    return true;
  };
  const lift = () => {
    onChange(toSignatureImage({ ...frame, path: path + pen.current.stroke }));
    setStroke('');
  };
  const drawOn = (right: number, down: number) => () => {
    const start = path || `M${Math.round(frame.width / 3)} ${Math.round(frame.height / 2)}`;
    const [x = 0, y = 0] = start
      .slice(start.search(/[^ML]+$/))
      .split(' ')
      .map(Number);
    const end = `${within(frame.width, x + right * KEY_STROKE)} ${within(frame.height, y + down * KEY_STROKE)}`;
    onChange(toSignatureImage({ ...frame, path: `${start}L${end}` }));
  };

  return (
    <View
      accessible
      role="application"
      tabIndex={0}
      aria-label={t('global-user:accessibilityLabel.signaturePad')}
      {...onKeys({
        ArrowLeft: drawOn(-1, 0),
        ArrowRight: drawOn(1, 0),
        ArrowUp: drawOn(0, -1),
        ArrowDown: drawOn(0, 1),
      })}
      onLayout={onLayout}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={(event) => draw('L', event)}
      onResponderRelease={lift}
      onResponderTerminate={lift}
      style={[styles.pad, OWN_GESTURES]}
    >
      <View style={[StyleSheet.absoluteFill, styles.ink]}>
        <Svg width={width} height={height}>
          <Path
            d={path + stroke}
            transform={`scale(${scale})`}
            fill="none"
            stroke={INK.color}
            strokeWidth={INK.width}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </View>
    </View>
  );
}

const within = (side: number, at: number) => Math.min(Math.max(at, 0), side);

const styles = StyleSheet.create({
  pad: { flex: 1, overflow: 'hidden', outlineOffset: -3 },
  ink: { pointerEvents: 'none' },
});
