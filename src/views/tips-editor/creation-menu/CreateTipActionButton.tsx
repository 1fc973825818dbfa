/*
 * Works out which types of tip can be created from here and offers them through the action button.
 * A chosen type leads straight to the editor, except for a question, which first shows a modal
 * with advice and goes on when that is confirmed. Closing the modal creates nothing.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import { canUserPostTipsType } from '#/models/tips/postingRights';
import { TIPS_TYPE, type TipsType } from '#/models/tips/tipsEnums';
import type { Id } from '#/models/types';
import { goToEditTips } from '#/navigation/actions/tipsEditor';
import { HOME_TABS_ROUTES } from '#/navigation/routes/routeNames';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { getTipIcon } from '#/views/tips/tipLooks';
import { canRecordTips } from '../canRecordTips';
import { ActionButton } from './ActionButton';
import { TipsQuestionModal } from './TipsQuestionModal';

type Props = {
  design: Design;
  /** The route that the editor returns to. Without it, it returns to the member's own tips. */
  sourcePage?: string;
  /** The community whose feed is shown. */
  communityId?: Id;
  style?: StyleProp<ViewStyle>;
};

/**
 * The order here is the order of the choices on the screen, since filtering keeps it.
 */
const TYPES = [TIPS_TYPE.TIPS, TIPS_TYPE.INFORMATION, TIPS_TYPE.QUESTION] as const;

/** Creates a tip of one of the types that the member may post from here. Without any, there is no button. */
export function CreateTipActionButton({ design, style, sourcePage, communityId }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const [isAdvising, setIsAdvising] = useState(false);
  const onlyFeed = sourcePage === HOME_TABS_ROUTES.Flux;
  // Joined into a string because a selector's results are compared by identity: a freshly filtered
  // array would differ after every change of the store and render the button again, while equal
  // strings count as unchanged.
  const allowed = useAppSelector((state) =>
    TYPES.filter((tipsType) => canUserPostTipsType({ state, tipsType, onlyFeed, communityId })).join(),
  );
  // The right to post is not enough for `TIPS_TYPE.TIPS`, which also needs `canRecordTips`.
  const items = TYPES.filter(
    (type) => allowed.split(',').includes(type) && (type !== TIPS_TYPE.TIPS || canRecordTips),
  ).map((value) => ({
    value,
    label: t(`global-user:tipsEdit.types.${value}.create`),
    Icon: getTipIcon({ tipsType: value }),
  }));

  const create = (tipsType: TipsType) =>
    dispatch(goToEditTips({ tipsType, sourcePage, sourceUserGroupId: communityId }));

  if (items.length === 0) return null;
  return (
    <>
      <ActionButton
        design={design}
        btnStyle={style}
        items={items}
        onItemPress={(type) => (type === TIPS_TYPE.QUESTION ? setIsAdvising(true) : create(type))}
      />
      {isAdvising && (
        <TipsQuestionModal
          design={design}
          onClosePress={() => setIsAdvising(false)}
          onConfirmPress={() => {
            // The modal is closed first, so it is no longer open when the member comes back from
            // the editor.
            setIsAdvising(false);
            create(TIPS_TYPE.QUESTION);
          }}
        />
      )}
    </>
  );
}
