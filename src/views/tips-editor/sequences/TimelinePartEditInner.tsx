/*
 * Keeps the trim of one timeline part in local state, which the form shows and changes through
 * setRange. Confirming turns the range into a new part and then a new tip, deleting takes the part
 * out of the tip, and both lead home to the place where the part started. Closing goes home
 * without an update, and the range is lost.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Tip } from '#/models/tips/tip';
import { getTipsWithCollapsedData } from '#/models/tips/video/collapse';
import { type Range, trimPart } from '#/models/tips/video/placement';
import { getTipsPositionAtTimelinePartStart } from '#/models/tips/video/positions';
import { getTipsWithEditedTimelinePart, getTipsWithoutTimelinePart } from '#/models/tips/video/timelineEdits';
import { getTipsTimeline } from '#/models/tips/video/timelineParts';
import type { TipAsset, TipTimelinePart } from '#/models/tips/video/tipVideo';
import { getAssetDuration } from '#/models/tips/video/videoData';
import { goToEditTipsHome } from '#/navigation/actions/tipsEditor';
import { updateLocalTip } from '#/services/tips/editing/localActions';
import { useAppDispatch } from '#/store/hooks';
import { white } from '#/views/components/theme/palette';
import { EditHeaderBar } from '../EditHeaderBar';
import { useConfirmedDeletion } from '../overlay-form/DeleteOutlineButton';
import { SequenceEditForm } from './SequenceEditForm';

type Props = { currentTip: Tip; design: Design; timelinePart: TipTimelinePart; asset?: TipAsset };

/** Nothing reaches the tip before the sequence is confirmed. */
export function TimelinePartEditInner({ currentTip, design, timelinePart, asset }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  // An end that is missing or 0 falls back to the asset's duration: a part without positions on an
  // asset of 2000 opens as [0, 2000]. The value is read at the first render only, so another part
  // needs a new mount.
  const [range, setRange] = useState<Range>([
    timelinePart.startPos || 0,
    timelinePart.endPos || getAssetDuration(asset) || 0,
  ]);
  const goHome = (markerPosition?: number) => dispatch(goToEditTipsHome({ tipsCid: currentTip.cid, markerPosition }));
  // Taken from the tip before the edit, since a removed part can no longer be found in the
  // timeline.
  const start = getTipsPositionAtTimelinePartStart(currentTip, timelinePart);

  const validate = () => {
    const trimmed = asset ? trimPart(timelinePart, asset, range) : timelinePart;
    // Compared by identity: the tip is written only if trimPart gives back another object.
    if (trimmed !== timelinePart) dispatch(updateLocalTip(getTipsWithEditedTimelinePart(currentTip, trimmed)));
    goHome(start);
  };
  const remove = useConfirmedDeletion(t('global-user:tipsEdit.assets.deleteWarning'), () => {
    // The new tip is built from currentTip, so the callback of an older render would undo what an
    // upload has written while the question was open.
    dispatch(updateLocalTip(getTipsWithCollapsedData(getTipsWithoutTimelinePart(currentTip, timelinePart))));
    goHome(start);
  });

  return (
    <View style={styles.page}>
      <EditHeaderBar
        title={t('global-user:tipsEdit.timeline.headerTitle')}
        onValidate={validate}
        onClose={() => goHome()}
      />
      <SequenceEditForm
        asset={asset}
        timelinePart={timelinePart}
        design={design}
        startPos={range[0]}
        endPos={range[1]}
        hideDeleteBtn={getTipsTimeline(currentTip)?.length === 1}
        onStartEndPosChange={setRange}
        onRemovePress={remove}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: white } });
