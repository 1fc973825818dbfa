import { createContext, type Dispatch, type ReactNode, type SetStateAction, use, useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

type Props = {
  /** Drawn above the children. */
  modals: ReactNode;
  children: ReactNode;
};

const CountModalContext = createContext<Dispatch<SetStateAction<number>> | undefined>(undefined);

/**
 * Hides its children from a phone's screen reader while one of its modals is open. Android has no modal views, and
 * those of ios hide only their own siblings. A browser needs none of this: it has `aria-modal`.
 */
export function ModalHost({ modals, children }: Props) {
  const [openModals, setOpenModals] = useState(0);

  if (Platform.OS === 'web') {
    return (
      <>
        {children}
        {modals}
      </>
    );
  }
  return (
    <>
      <View collapsable={false} aria-hidden={openModals > 0} style={styles.covered}>
        {children}
      </View>
      <CountModalContext value={setOpenModals}>{modals}</CountModalContext>
    </>
  );
}

/** Whether the caller is one of a host's modals, and so covers the whole safe area. */
export const useIsAboveHost = () => use(CountModalContext) !== undefined;

/** Around a window of the system: what is in it lies above no host. */
export const OutsideHosts = ({ children }: { children: ReactNode }) => (
  <CountModalContext value={undefined}>{children}</CountModalContext>
);

/** For as long as the caller is mounted, it counts as open at its host. */
export function useCoverHost() {
  const setOpenModals = use(CountModalContext);
  useEffect(() => {
    setOpenModals?.((open) => open + 1);
    return () => setOpenModals?.((open) => open - 1);
  }, [setOpenModals]);
}

const styles = StyleSheet.create({ covered: { flex: 1 } });
