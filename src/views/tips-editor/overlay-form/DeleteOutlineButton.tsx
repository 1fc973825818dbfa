/*
 * Offers a red outlined button and a hook that puts a question before a deletion. The hook returns
 * a function for the button's press, which shows the deletion modal through the store; only the
 * confirmation there calls `remove`.
 */
import { StyleSheet } from 'react-native';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useStableCallback } from '#/views/components/hooks/useStableCallback';
import { white } from '#/views/components/theme/palette';

export const DeleteOutlineButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <RoundedButton
    text={text}
    variant="outlined"
    textColor="rgb(206, 55, 46)"
    bgColor={white}
    textStyle={styles.text}
    btnStyle={styles.button}
    onPress={onPress}
  />
);

/** Asks before it deletes. The tip may change until the answer, by an upload for instance: `remove` is the latest. */
export function useConfirmedDeletion(question: string, remove: () => void) {
  const dispatch = useAppDispatch();
  const hide = () => dispatch(hidePortal(PORTALS.DELETION_MODAL));
  // The modal holds on to the callback it was shown with, while this component may render again,
  // hence the stable callback.
  const onConfirm = useStableCallback(() => {
    // Hidden first, so the modal does not stay open if `remove` fails or leaves the screen.
    hide();
    remove();
  });
  return () => dispatch(showPortal(PORTALS.DELETION_MODAL, { text: question, onClose: hide, onConfirm }));
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', height: 38, paddingHorizontal: 20, borderRadius: 19 },
  text: { letterSpacing: -0.2 },
});
