/*
 * Collects video sequences for the tip being edited, then hands them to the timeline build with
 * the marker position from the route. The outer component chooses what is shown: nothing without
 * an edited tip, a notice where recording is not possible, otherwise the form. The form owns the
 * list of sequences; the recorder below it changes that list through callbacks, and validating
 * passes it to `build`. Giving up sequences or a running take is confirmed first, whether the user
 * presses the header's button or Android's back button.
 */
import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { PORTALS } from '#/models/portals/portals';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip } from '#/models/tips/tip';
import { getTipContent, getTipQuestion, getTipTitle } from '#/models/tips/tipContent';
import { getTipsTimeline } from '#/models/tips/video/timelineParts';
import { goBack } from '#/navigation/navigationService';
import type { TipsEditionStackParams } from '#/navigation/routes/routeParams';
import { runAfterInteractionsWithDelay } from '#/platform/runAfterInteractionsWithDelay';
import { hidePortal, showPortal } from '#/services/portals/actions';
import type { VideoData } from '#/services/tips/media/assetFiles';
import { deleteLocalTips } from '#/services/tips/media/deletion';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { useAndroidBackHandler } from '#/views/components/hooks/useAndroidBackHandler';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';
import { canRecordTips } from '../canRecordTips';
import { EditHeaderBar } from '../EditHeaderBar';
import { readMarker } from '../readMarker';
import { useTipsEditionScreenProps } from '../TipsEditionRouteContext';
import { useTimelineBuild } from './useTimelineBuild';
import { VideoProcessingOverlay } from './VideoProcessingOverlay';
import { VideoRecorder } from './VideoRecorder';

type Route = RouteProp<TipsEditionStackParams, 'AddVideoTimeline'>;

/** Where a video tip gets its sequences: at first, and later at the marker of its timeline. */
export function AddVideoTimeline({ route }: { route: Route }) {
  const { tipsCid } = useTipsEditionScreenProps();
  const design = useDesign();
  const currentTip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  // Stops here without a tip, so the form and its hooks can count on having one. The hooks above
  // run before either early return, which keeps their order the same on each render.
  if (!currentTip) return null;
  if (!canRecordTips) return <NoRecording />;
  return <AddVideoTimelineForm design={design} currentTip={currentTip} markerPosition={readMarker(route.params)} />;
}

type FormProps = { design: Design; currentTip: Tip; markerPosition?: number };

/**
 * Without a marker on the route, `markerPosition` is 0, and that is what `build` receives.
 */
export function AddVideoTimelineForm({ design, currentTip, markerPosition = 0 }: FormProps) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // In the order they were made. The last one is previewed, and it is also the one that a removal
  // takes away.
  const [editedVideoList, setEditedVideoList] = useState<readonly VideoData[]>([]);
  const [isRecording, setIsRecording] = useState(false);
  // The callback empties the list, so the same sequences are neither offered for another build nor
  // counted as unsaved afterwards.
  const { loadingProgress, build } = useTimelineBuild(currentTip, () => setEditedVideoList([]));
  // Compared with undefined because a progress of 0 already means that a build runs, although 0 is
  // falsy.
  const showLoader = loadingProgress !== undefined;

  // `isBlank` looks at the tip as it was in this render. Sequences that are still only in the
  // local list do not count, since they are not part of the tip.
  const leave = () => {
    goBack();
    // Once its screen is out of sight.
    if (isBlank(currentTip))
      runAfterInteractionsWithDelay(() => dispatch(deleteLocalTips([currentTip])).subscribe(), LEAVING_MS);
  };
  // Ignored while a build runs. A take in progress counts as content although it is not in the
  // list yet: with an empty list and `isRecording` true, the user is still asked.
  const tryToGoBack = () => {
    if (showLoader) return;
    if (editedVideoList.length === 0 && !isRecording) return goBack();
    const hide = () => dispatch(hidePortal(PORTALS.DELETION_MODAL));
    dispatch(
      showPortal(PORTALS.DELETION_MODAL, {
        position: 'top',
        text: t('global-user:tipsEdit.recording.looseContentWarning'),
        confirmBtnText: t('global-user:quit'),
        onClose: hide,
        // The modal is opened through the store and not in this screen's own tree, so it is closed
        // explicitly before the screen goes.
        onConfirm: () => {
          hide();
          leave();
        },
      }),
    );
  };
  // Returning true tells Android that the press is dealt with, so during a build it has no effect
  // at all. Returning false while another screen is in front leaves the press to that one.
  useAndroidBackHandler(() => {
    if (!isFocused) return false;
    tryToGoBack();
    return true;
  });

  // Replaces the recorder instead of lying over it, so the camera is unmounted during a build. The
  // list is state of this component and outlives that. The check has to stay below the hooks.
  if (showLoader) {
    return (
      <VideoProcessingOverlay
        design={design}
        text={t('global-user:tipsEdit.processingVideo')}
        progress={loadingProgress}
      />
    );
  }
  // Validating is blocked during a take, which would otherwise be missing from the build. The list
  // setters work on the latest list, so a sequence that arrives late is still appended to what is
  // there by then.
  return (
    <View style={styles.page}>
      <EditHeaderBar
        lightMode
        disableValidate={editedVideoList.length === 0 || isRecording}
        onValidate={() => build(editedVideoList, markerPosition)}
        onClose={tryToGoBack}
      />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <VideoRecorder
          design={design}
          isFocused={isFocused}
          videoList={editedVideoList}
          videoUrl={editedVideoList.at(-1)?.url}
          onVideoUrlChange={(url, duration) => setEditedVideoList((list) => [...list, { url, duration }])}
          onRemoveVideo={() => setEditedVideoList((list) => list.slice(0, -1))}
          onRecordingChange={setIsRecording}
        />
      </ScrollView>
    </View>
  );
}

/** Neither a video nor a word: it was only begun. */
const isBlank = (tip: Tip) =>
  !getTipsTimeline(tip)?.length && !getTipTitle(tip) && !getTipContent(tip) && !getTipQuestion(tip);

/** Longer than the screen takes to slide away. */
const LEAVING_MS = 500;

/** For whoever follows a link to this page in a browser. */
function NoRecording() {
  const t = useTranslation();
  return (
    <View style={[styles.page, styles.center]}>
      <Text style={styles.text}>{t('global-user:tipsEdit.list.createFirstTipsInMobile')}</Text>
      <RoundedButton look="primary" text={t('global-user:close')} onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: white },
  content: { paddingBottom: 24 },
  center: { alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: bodyText },
});
