import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { focusTrap } from '#/platform/input/focusTrap';
import { useAndroidBackHandler } from '../hooks/useAndroidBackHandler';
import { useCoverHost } from './ModalHost';

type Props = {
  /** What a screen reader calls the dialog. */
  label?: string;
  /** The back button, or Escape. Without it, the press goes on to whatever lies beneath. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The base of every overlay: it covers its host, takes the focus, keeps it, and gives it back. */
export function ModalLayer({ label, onBack, style, children }: Props) {
  const t = useTranslation();
  const layer = useRef<View>(null);

  useCoverHost();
  useEffect(() => (layer.current ? focusTrap.hold(layer.current) : undefined), []);
  useAndroidBackHandler(() => {
    onBack?.();
    return onBack !== undefined;
  });

  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={label || t('global-user:accessibilityLabel.dialog')}
      onAccessibilityEscape={onBack}
      style={[StyleSheet.absoluteFill, styles.layer, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 1, overflow: 'hidden', outlineStyle: 'solid', outlineWidth: 0 },
});
