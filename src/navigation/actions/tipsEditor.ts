import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import type { Tip, TipNotion } from '#/models/tips/tip';
import { createNewTip } from '#/models/tips/tipFactories';
import { TIPS_TYPE, type TipsType } from '#/models/tips/tipsEnums';
import type { Id } from '#/models/types';
import { createLocalTip } from '#/services/tips/editing/localActions';
import type { Thunk } from '#/store/types';
import { navigate, navigateMerging, pushPage } from '../navigationService';
import type { MarkerParams, TipsEditionStackParams } from '../routes/routeParams';

type Edition = {
  /** Without it, or when no tip has it, a new tip is made from the other fields. */
  readonly tipsCid?: string;
  readonly tipsType?: TipsType;
  readonly sourcePage?: string;
  readonly sourceUserGroupId?: Id;
  readonly notion?: TipNotion;
};

export const goToEditTips =
  (edition: Edition): Thunk =>
  (dispatch, getState) => {
    const tip = getCurrentEditedTip(getState(), edition.tipsCid) ?? dispatch(storeNewTip(edition));
    const tipsType = tip.tipsType ?? edition.tipsType;
    const base = { tipsCid: tip.cid, tipsType, sourcePage: edition.sourcePage };

    if (tipsType === TIPS_TYPE.TIPS && !tip.notion?.video?.[0]?.videoMetaData?.timeline?.length) {
      navigate('TipsEdit', { ...base, screen: 'AddVideoTimeline' });
    } else {
      navigate('TipsEdit', { ...base, screen: editorOf(tipsType), params: { ...base, screen: 'step1', params: base } });
    }
  };

/** The first step of a video tip. It still knows where the editor was opened from. */
export const goToEditTipsHome =
  ({ tipsCid, markerPosition }: MarkerParams & { tipsCid: string }): Thunk =>
  () =>
    navigateMerging('TipsEdit', {
      tipsCid,
      screen: 'EditTipsVideo',
      merge: true,
      params: { markerPosition, screen: 'step1', merge: true, params: { markerPosition } },
    });

export const pushEditTipsAddTimelinePage =
  (params: MarkerParams): Thunk =>
  () =>
    pushPage('AddVideoTimeline', params);

export const pushEditVideoTimelinePage =
  (params: TipsEditionStackParams['EditVideoTimeline']): Thunk =>
  () =>
    pushPage('EditVideoTimeline', params);

/** Despite their names, these two return to their page when it is open already. */
export const pushEditTipsOverlayPage =
  (params: TipsEditionStackParams['EditVideoOverlay']): Thunk =>
  () =>
    navigate('EditVideoOverlay', params);

export const pushEditTipsInsertPage =
  (params: TipsEditionStackParams['EditVideoInsert']): Thunk =>
  () =>
    navigate('EditVideoInsert', params);

const storeNewTip =
  ({ tipsType, sourceUserGroupId, notion = {} }: Edition): Thunk<Tip> =>
  (dispatch) => {
    const tip = createNewTip({
      tipsType,
      notion,
      _accessingUserGroupIds: sourceUserGroupId ? [sourceUserGroupId] : [],
    });
    dispatch(createLocalTip(tip));
    return tip;
  };

/** The route of the steps for that type of tip. */
export function editorOf(tipsType: TipsType | undefined) {
  if (tipsType === TIPS_TYPE.INFORMATION) return 'EditTipsInformation';
  return tipsType === TIPS_TYPE.QUESTION ? 'EditTipsQuestion' : 'EditTipsVideo';
}
