/*
 * Draws a box with the title of the chosen record and, when pressed, asks the store to show the
 * element chooser. The records go there as entries with a key and a label. The box does not
 * remember the choice: it hands the entry to the owner and shows it once a new `current` comes in.
 */
import { StyleSheet } from 'react-native';
import type { ChooserEntry } from '#/models/portals/portalProps';
import { PORTALS } from '#/models/portals/portals';
import { hidePortal, showPortal } from '#/services/portals/actions';
import { useAppDispatch } from '#/store/hooks';
import { Touchable } from '../buttons/Touchable';
import { TriangleShape } from '../images/TriangleShape';
import { Text } from '../text/Text';
import { bodyText, darkGrey300, groove, white } from '../theme/palette';

type Titled = { readonly _id: string; readonly title?: string };

type Props = {
  records: readonly Titled[];
  current?: Titled;
  /** Shown while nothing is chosen. */
  placeholder: string;
  /**
   * Gets the entry, not the record. A record with `_id` '7' and title 'Maths' is sent with key '7'
   * and label 'Maths', so its owner can find it again by the key.
   */
  onChoose: (entry: ChooserEntry) => void;
};

/** A select box over records with a title, which opens the element chooser. */
export function ChooserBox({ records, current, placeholder, onChoose }: Props) {
  const dispatch = useAppDispatch();

  const open = () => {
    const hide = () => dispatch(hidePortal(PORTALS.ELEMENT_CHOOSER));
    dispatch(
      showPortal(PORTALS.ELEMENT_CHOOSER, {
        data: records.map(({ _id, title = '' }) => ({ key: _id, label: title })),
        activeValue: current?._id,
        onClose: hide,
        onChoose(entry) {
          // Calls the prop, not the method around it: a shorthand method does not bring its own
          // name into scope, so nothing recurses.
          onChoose(entry);
          hide();
        },
      }),
    );
  };

  return (
    <Touchable onPress={open} style={styles.box}>
      <Text numberOfLines={1} style={styles.title}>
        {current ? current.title : placeholder}
      </Text>
      <TriangleShape direction="down" width={10} height={6} color={darkGrey300} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 280,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: groove,
    borderRadius: 5,
    backgroundColor: white,
  },
  title: { flex: 1, fontSize: 15, color: bodyText },
});
