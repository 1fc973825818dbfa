import type { ReactNode } from 'react';
import { Modal, type ModalProps, Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { useAndroidBackHandler } from '../hooks/useAndroidBackHandler';
import { OutsideHosts } from './ModalHost';

type Props = {
  label?: string;
  animationType?: ModalProps['animationType'];
  /** The back button, or Escape. */
  onBack: () => void;
  children: ReactNode;
};

/** A transparent window of the platform: unlike `ModalLayer`, it covers the screen from wherever it is mounted. */
export function ModalWindow({ label, animationType, onBack, children }: Props) {
  const t = useTranslation();
  useAndroidBackHandler(() => {
    onBack();
    return true;
  });

  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      aria-label={label || t('global-user:accessibilityLabel.dialog')}
      animationType={animationType}
      // Android tells only the window of its back button; a browser would tell of Escape twice.
      onRequestClose={Platform.OS === 'web' ? undefined : onBack}
    >
      <View {...IN_BROWSERS} style={styles.content}>
        <OutsideHosts>{children}</OutsideHosts>
      </View>
    </Modal>
  );
}

const IN_BROWSERS = Platform.select<object>({
  web: {
    // Or its first button, which closes it, would have the focus from the start.
    tabIndex: -1,
    // A click rises through React's tree: it would press the card that the window is mounted in.
    onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
  },
});

const styles = StyleSheet.create({ content: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
