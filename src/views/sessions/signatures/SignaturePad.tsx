import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Svg, { Path, Text as SvgText } from 'react-native-svg';
import { useTranslation } from '#/i18n/useTranslation';
import { HANDWRITING, INK, placeName, readSignatureImage, toSignatureImage } from '#/models/sessions/signatureImage';
import { OWN_GESTURES } from '#/views/components/gestures/dragStyles';
import type { useLayout } from '#/views/components/hooks/useLayout';

type Props = {
  /** An image that this pad has made. Without one the pad is blank. */
  signatureBase64: string | undefined;
  /** After each stroke, with the whole drawing. */
  onChange: (signatureBase64: string) => void;
  layout: ReturnType<typeof useLayout>;
};

/** Drawn on with a finger or the mouse. */
export function SignaturePad({ signatureBase64, onChange, layout }: Props) {
  const t = useTranslation();
  const { width, height, onLayout } = layout;
  const [stroke, setStroke] = useState('');
  const pen = useRef({ left: 0, top: 0, stroke: '' });
  const drawn = readSignatureImage(signatureBase64);
  // When the phone is turned, what has been drawn shrinks until it fits.
  const scale = (drawn && Math.min(width / drawn.width, height / drawn.height, 1)) || 1;
  const { path = '', name } = drawn ?? {};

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
  const end = () => {
    const frame = { width: width / scale, height: height / scale };
    onChange(toSignatureImage({ ...frame, name, path: path + pen.current.stroke }));
    setStroke('');
  };

  return (
    <View
      role="img"
      aria-label={t('global-user:accessibilityLabel.signaturePad')}
      onLayout={onLayout}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={(event) => draw('L', event)}
      onResponderRelease={end}
      onResponderTerminate={end}
      style={[styles.pad, OWN_GESTURES]}
    >
      <View style={[StyleSheet.absoluteFill, styles.ink]}>
        <Svg width={width} height={height}>
          {!!name && drawn && (
            <SvgText {...HANDWRITING} {...placeName(name, drawn)} transform={`scale(${scale})`} fill={INK.color}>
              {name}
            </SvgText>
          )}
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

const styles = StyleSheet.create({ pad: { flex: 1, overflow: 'hidden' }, ink: { pointerEvents: 'none' } });
