/*
 * Decides what the tip editor draws around its navigator. The tip named by the route is read from
 * the store, a load is started for it, and the current route is compared with the tip's type. A
 * route of another type is replaced, a missing tip gives a loading or a not-found view, and a
 * found one lets the screens through. Only a video tip gets the generation wrapper around them,
 * with a way to close the editor.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { EMPTY } from 'rxjs';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { isVideoTip } from '#/models/tips/tipContent';
import { goToDrawerTipsEditListPage } from '#/navigation/actions/drawer';
import { editorOf } from '#/navigation/actions/tipsEditor';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { fetchEditTips } from '#/services/tips/editing/actions';
import { fetchTipToEdit } from '#/services/tips/editing/fetchTipToEdit';
import { startTipUploadProcess } from '#/services/tips/uploads/startTipUploadProcess';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { useLoad } from '#/views/components/hooks/useLoad';
import { TipLoadingView, TipNotFoundView } from '#/views/tips/viewer/missingTipViews';
import { TipsVideoEditGenerationWrapper } from './generation/TipsVideoEditGenerationWrapper';
import { leaveToSourcePage } from './sourcePage';
import { useTipsEditionScreenProps } from './TipsEditionRouteContext';

/** Shows the editor's screens once there is a tip to edit. It may have been changed elsewhere, or be new to this device. */
export function TipsEditionStackWrapper({ navigation, state, children }: NavigatorWrapperProps) {
  const dispatch = useAppDispatch();
  const { tipsCid, sourcePage } = useTipsEditionScreenProps();
  // The parameter is the store's state and hides the navigator's `state`, which is what the route
  // check further down reads.
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  const { isLoading } = useLoad(tipsCid, () => {
    // With a cid but no tip in the store, that one tip is fetched. A tip that has an `_id` gets
    // the edit list fetched again. With no cid, or with a tip that has no `_id`, EMPTY completes
    // at once without a request.
    if (!tip) return tipsCid ? dispatch(fetchTipToEdit(tipsCid)) : EMPTY;
    return tip._id ? dispatch(fetchEditTips()) : EMPTY;
  });

  useEffect(() => {
    dispatch(startTipUploadProcess());
  }, [dispatch]);

  // A link may lead to no step at all, or to those of another type.
  const ownEditor = tip && editorOf(tip.tipsType);
  // For a tip whose editor is 'EditTipsVideo', being on 'EditTipsQuestion' is misplaced, while an
  // undefined route name is not. For the other editors the name must match exactly, so an
  // undefined one counts as misplaced.
  const isMisplaced = ownEditor !== undefined && !isRouteOf(ownEditor, state.routes[state.index]?.name);
  useEffect(() => {
    if (isMisplaced) navigation.dispatch(StackActions.replace(ownEditor));
  }, [isMisplaced, ownEditor, navigation]);

  // Covers the render before the effect has replaced the route, so that a step is not drawn with a
  // tip of another type. It has to stay below the hooks, which must run on each render.
  if (isMisplaced) return <TipLoadingView />;
  if (!tip) return isLoading ? <TipLoadingView /> : <TipNotFoundView />;
  if (!isVideoTip(tip)) return children;
  const close = () => (sourcePage ? leaveToSourcePage(sourcePage) : dispatch(goToDrawerTipsEditListPage()));
  return (
    <TipsVideoEditGenerationWrapper key={tip.cid} tips={tip} onClose={close}>
      {children}
    </TipsVideoEditGenerationWrapper>
  );
}

/** A video has other routes than its steps. */
const isRouteOf = (editor: ReturnType<typeof editorOf>, route: string | undefined) =>
  editor === 'EditTipsVideo' ? route !== 'EditTipsInformation' && route !== 'EditTipsQuestion' : route === editor;
