/*
 * Edits a pause in a tip's video as a draft held in component state, and writes it to the tip when
 * the user validates. The draft is merged into the current tip on each render to give the preview
 * that the form shows, so text, layout and position changes are visible before anything is stored.
 * Validating dispatches that preview after collapsing and colouring it, while deletion starts from
 * the stored tip instead. Both then return to the editor's home at a marker position, as does
 * closing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTipsWithCollapsedData } from '#/models/tips/video/collapse';
import { isOverlayValid, withLayoutModel, withText } from '#/models/tips/video/overlays';
import { getTipsWithAssociatedColorInTimeline } from '#/models/tips/video/partColors';
import { getTipsWithPause, movePause, openPause } from '#/models/tips/video/placement';
import { getTipsWithoutTimelinePart } from '#/models/tips/video/timelineEdits';
import { getTipsTimelinePart } from '#/models/tips/video/timelineParts';
import type { TipOverlay } from '#/models/tips/video/tipVideo';
import { goToEditTipsHome } from '#/navigation/actions/tipsEditor';
import { updateLocalTip } from '#/services/tips/editing/localActions';
import { useAppDispatch } from '#/store/hooks';
import { EditHeaderBar } from '../EditHeaderBar';
import { useConfirmedDeletion } from '../overlay-form/DeleteOutlineButton';
import { InsertEditForm } from './InsertEditForm';

type Props = {
  currentTip: Tip;
  design: Design;
  /** The text of a pause. Without it, a new pause is made at the marker. */
  overlay?: TipOverlay;
  markerPosition?: number;
};

/** Nothing reaches the tip before the pause is confirmed. */
export function InsertEditInner({ currentTip, design, overlay, markerPosition }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // The initializer runs on the first render alone, so later changes to overlay or markerPosition
  // don't reset the draft. The parent has to remount this component to open another pause.
  const [pause, setPause] = useState(() => openPause(currentTip, overlay, markerPosition));
  // Looked up in the stored tip, not in the preview, which already contains the draft. A result
  // here means there is something to delete, and the form gets its remove handler only then.
  const storedPart = getTipsTimelinePart(currentTip, pause.part.cid);
  const preview = getTipsWithPause(currentTip, pause);
  const goHome = (position?: number) =>
    dispatch(goToEditTipsHome({ tipsCid: currentTip.cid, markerPosition: position }));
  const setOverlay = (edited: TipOverlay) => setPause({ ...pause, overlay: edited });

  // Returns to 1000 before the start of the pause, stopped at zero: a start of 5000 gives 4000,
  // one of 400 gives 0.
  const validate = () => {
    dispatch(updateLocalTip(getTipsWithAssociatedColorInTimeline(getTipsWithCollapsedData(preview))));
    goHome(Math.max(0, pause.startPos - 1000));
  };
  const remove = useConfirmedDeletion(t('global-user:tipsEdit.inserts.deleteWarning'), () => {
    dispatch(updateLocalTip(getTipsWithCollapsedData(getTipsWithoutTimelinePart(currentTip, storedPart))));
    goHome(overlay?.startPos);
  });

  return (
    <View style={styles.page}>
      <EditHeaderBar
        title={t('global-user:tipsEdit.inserts.headerTitle')}
        disableValidate={!isOverlayValid(pause.overlay)}
        onValidate={validate}
        onClose={() => goHome(markerPosition)}
      />
      <InsertEditForm
        tips={preview}
        design={design}
        overlayData={pause.overlay}
        onModelChange={(model) => setOverlay(withLayoutModel(pause.overlay, model))}
        onTextChange={(text) => setOverlay(withText(pause.overlay, text))}
        onPositionChange={(range) => {
          // Computed against the stored tip, since the preview already has the pause in it. The
          // start that results goes back to the form.
          const moved = movePause(currentTip, pause, range);
          setPause(moved);
          return moved.startPos;
        }}
        onRemoveOverlay={storedPart && remove}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
