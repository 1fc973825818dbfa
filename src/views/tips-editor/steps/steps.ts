import type { RouteProp } from '@react-navigation/native';
import type { Tip } from '#/models/tips/tip';
import type { TipsEditTabsParams } from '#/navigation/routes/routeParams';
import type { IconComponent } from '#/views/components/icons/icon';

export type StepName = keyof TipsEditTabsParams;

export type StepScreenProps = { readonly route: RouteProp<TipsEditTabsParams, StepName> };

export type TipsEditionStep = {
  readonly stepName: StepName;
  /** Whether the step lacks nothing. */
  readonly validator: (tip?: Tip) => boolean;
  readonly Icon: IconComponent;
};
