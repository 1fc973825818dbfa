import { useEffect } from 'react';
import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { isVideoTip } from '#/models/tips/tipContent';
import { goToDrawerTipsEditListPage } from '#/navigation/actions/drawer';
import type { NavigatorWrapperProps } from '#/navigation/factories/wrapper';
import { goBackTo } from '#/navigation/navigationService';
import { startTipUploadProcess } from '#/services/tips/uploads/startTipUploadProcess';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { TipNotFoundView } from '#/views/tips/viewer/missingTipViews';
import { TipsVideoEditGenerationWrapper } from './generation/TipsVideoEditGenerationWrapper';
import { useTipsEditionScreenProps } from './TipsEditionRouteContext';

export function TipsEditionStackWrapper({ children }: NavigatorWrapperProps) {
  const dispatch = useAppDispatch();
  const { tipsCid, sourcePage } = useTipsEditionScreenProps();
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));

  useEffect(() => {
    dispatch(startTipUploadProcess());
  }, [dispatch]);

  if (!tip) return <TipNotFoundView />;
  if (!isVideoTip(tip)) return children;
  const close = () => (sourcePage ? goBackTo({ name: sourcePage }) : dispatch(goToDrawerTipsEditListPage()));
  return (
    <TipsVideoEditGenerationWrapper tips={tip} onClose={close}>
      {children}
    </TipsVideoEditGenerationWrapper>
  );
}
