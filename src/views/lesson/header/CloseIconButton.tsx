/*
 * A cross that either runs the caller's `onPress` or, without one, opens the caller's `Modal` and
 * keeps track of whether it is open.
 */
import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { Touchable } from '#/views/components/buttons/Touchable';
import { CloseIcon } from '#/views/components/icons/CloseIcon';

type Props = {
  design: Design;
  /** Without it, a press shows `Modal`. */
  onPress?: () => void;
  /**
   * Stays mounted until it calls `closeModal`. Confirming does not close it by itself, since
   * `onConfirm` is passed on as it came.
   */
  Modal?: ComponentType<{ closeModal: () => void; onConfirm?: () => void }>;
  onConfirmPress?: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
};

export function CloseIconButton({ design, onPress, Modal, onConfirmPress, style, iconStyle, iconColor }: Props) {
  const t = useTranslation();
  // Changes only when there is no `onPress`; with one, the caller decides all that follows a
  // press.
  const [isCloseRequested, setIsCloseRequested] = useState(false);
  return (
    <>
      <Touchable
        aria-label={t('global-user:close')}
        hitSlop={10}
        onPress={() => (onPress ? onPress() : setIsCloseRequested(true))}
        style={[styles.button, style]}
      >
        <CloseIcon fill={iconColor ?? design.mainColor} style={[styles.icon, iconStyle]} />
      </Touchable>
      {isCloseRequested && Modal && <Modal closeModal={() => setIsCloseRequested(false)} onConfirm={onConfirmPress} />}
    </>
  );
}

const styles = StyleSheet.create({ button: { padding: 5 }, icon: { width: 19, height: 19 } });
