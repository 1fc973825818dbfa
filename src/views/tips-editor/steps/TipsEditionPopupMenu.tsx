/*
 * Lists the ways out as rows in a bottom sheet. A press on a row dispatches its navigation and
 * then closes the sheet, while a swipe or a press on the overlay closes it and stays in the
 * editor.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { goToDefaultHomeRoute, goToDrawerTipsEditListPage } from '#/navigation/actions/drawer';
import { useAppDispatch } from '#/store/hooks';
import { Touchable } from '#/views/components/buttons/Touchable';
import { BottomSheet } from '#/views/components/modals/BottomSheet';
import { Text } from '#/views/components/text/Text';

type Props = { design: Design; onClose: () => void };

/**
 * Each leave is an action creator that is called at the press, not here. The label key is also the
 * React key, so it has to be unique.
 */
const WAYS_OUT = [
  { labelKey: 'global-user:tipsEdit.popupMenu.backToDraft', leave: goToDrawerTipsEditListPage },
  { labelKey: 'global-user:tipsEdit.popupMenu.quitTips', leave: goToDefaultHomeRoute },
] as const;

/** The ways out of the editor. The tip stays among the member's own. */
export function TipsEditionPopupMenu({ design, onClose }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // Two rows of 48 take 96 of the 125; a third would need 144 and a higher sheet.
  return (
    <BottomSheet height={125} onSwipeClose={onClose} onOverlayPress={onClose}>
      {WAYS_OUT.map(({ labelKey, leave }) => (
        <Touchable
          key={labelKey}
          onPress={() => {
            dispatch(leave());
            onClose();
          }}
          style={styles.row}
        >
          <Text style={[styles.label, { color: design.mainColor }]}>{t(labelKey)}</Text>
        </Touchable>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, justifyContent: 'center', paddingHorizontal: 20, outlineOffset: -4 },
  label: { fontSize: 16 },
});
