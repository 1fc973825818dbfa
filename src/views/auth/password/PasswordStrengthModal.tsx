import { Modal, StyleSheet } from 'react-native';
import { CloseIcon } from '#/views/components/icons/CloseIcon';
import { SimpleModal } from '#/views/components/modals/SimpleModal';
import { Text } from '#/views/components/text/Text';
import { createElevationStyle } from '#/views/components/theme/elevation';
import { darkBlue500 } from '#/views/components/theme/palette';
import { PasswordComponent } from './PasswordComponent';

type Props = { label?: string; password?: string; visible?: boolean; onModalClose?: () => void };

export function PasswordStrengthModal({ label, password, visible = false, onModalClose }: Props) {
  return (
    <Modal transparent visible={visible} onRequestClose={onModalClose} aria-label={label}>
      <SimpleModal
        position="center"
        showCloseBtn
        CustomCloseIcon={DarkCross}
        onClose={onModalClose}
        containerStyle={styles.card}
      >
        <Text style={styles.label}>{label}</Text>
        <PasswordComponent password={password} />
      </SimpleModal>
    </Modal>
  );
}

function DarkCross() {
  return <CloseIcon fill={darkBlue500} style={styles.cross} />;
}

const styles = StyleSheet.create({
  card: { maxWidth: 280, maxHeight: 180, ...createElevationStyle(6) },
  label: { marginRight: 24, marginBottom: 10, fontSize: 14, fontWeight: 'bold', color: darkBlue500 },
  cross: { width: 16, height: 16 },
});
