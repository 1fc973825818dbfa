/*
 * Edits one text of a tip in a local draft. The form's changes go through helpers that return the
 * next draft, and the header's confirm button writes it to the tip and leaves. Closing leaves
 * without storing, while a confirmed deletion takes the text out of the tip itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import {
  getTipsWithOverlay,
  getTipVideoOverlays,
  isOverlayValid,
  withLayoutModel,
  withText,
} from '#/models/tips/video/overlays';
import { createText, moveText } from '#/models/tips/video/placement';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { withVideoMetaData } from '#/models/tips/video/videoData';
import { goToEditTipsHome } from '#/navigation/actions/tipsEditor';
import { updateLocalTip } from '#/services/tips/editing/localActions';
import { useAppDispatch } from '#/store/hooks';
import { EditHeaderBar } from '../EditHeaderBar';
import { useConfirmedDeletion } from '../overlay-form/DeleteOutlineButton';
import { OverlayEditForm } from './OverlayEditForm';

type Props = {
  currentTip: Tip;
  design: Design;
  /** Without it, a new one is made at the marker. */
  overlay?: TipOverlay;
  markerPosition?: number;
};

/** Nothing reaches the tip before the text is confirmed. */
export function OverlayEditInner({ currentTip, design, overlay, markerPosition }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // The initial value is worked out on mount alone, so a different overlay needs a new mount. The
  // parent's key sees to that.
  const [editedOverlay, setEditedOverlay] = useState(() => overlay ?? createText(currentTip, markerPosition));
  const goHome = (position?: number) =>
    dispatch(goToEditTipsHome({ tipsCid: currentTip.cid, markerPosition: position }));

  const validate = () => {
    dispatch(updateLocalTip(getTipsWithOverlay(currentTip, editedOverlay)));
    // Puts the marker a second before the text, so that its appearance can be watched: a start of
    // 3,000 gives 2,000, and one of 400 stays at 0.
    goHome(Math.max(0, editedOverlay.startPos - 1000));
  };
  const remove = useConfirmedDeletion(t('global-user:tipsEdit.overlays.deleteWarning'), () => {
    // Starts from the stored texts, not the draft, so unconfirmed edits are dropped too. The form
    // gets this handler only for a text that was passed in.
    const overlays = getTipVideoOverlays(currentTip).filter(({ cid }) => cid !== editedOverlay.cid);
    dispatch(updateLocalTip(withVideoMetaData(currentTip, { overlays })));
    goHome();
  });

  return (
    <View style={styles.page}>
      <EditHeaderBar
        title={t('global-user:tipsEdit.overlays.headerTitle')}
        disableValidate={!isOverlayValid(editedOverlay)}
        onValidate={validate}
        onClose={() => goHome(markerPosition)}
      />
      <OverlayEditForm
        tips={currentTip}
        design={design}
        overlayData={editedOverlay}
        onModelChange={(model) => setEditedOverlay(withLayoutModel(editedOverlay, model))}
        onTextChange={(text) => setEditedOverlay(withText(editedOverlay, text))}
        onPositionChange={(range) => {
          const moved = moveText(currentTip, editedOverlay, range);
          setEditedOverlay(moved);
          // The form gets back the start the draft now has, which need not be the one it asked
          // for.
          return moved.startPos;
        }}
        onRemoveOverlay={overlay && remove}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
