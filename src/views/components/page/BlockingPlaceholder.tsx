import { StyleSheet } from 'react-native';
import { ModalLayer } from '../modals/ModalLayer';
import { Placeholder } from '../Placeholder';
import { white } from '../theme/palette';
import { DisconnectButton } from '../user/DisconnectButton';

/** Stands where a step will that the learner cannot skip. Logging out is the way back. */
export function BlockingPlaceholder({ feature }: { feature: string }) {
  return (
    <ModalLayer label={feature} style={styles.page}>
      <Placeholder feature={feature} />
      <DisconnectButton />
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', paddingBottom: 48, backgroundColor: white } });
