import type { RouteProp } from '@react-navigation/native';
import type { TextKey } from '#/i18n/translate';
import type { Tip } from '#/models/tips/tip';
import type { TipsEditTabsParams } from '#/navigation/routes/routeParams';
import type { IconComponent } from '#/views/components/icons/icon';

export type StepName = keyof TipsEditTabsParams;

export type StepScreenProps = { readonly route: RouteProp<TipsEditTabsParams, StepName> };

export type TipsEditionStep = {
  readonly stepName: StepName;
  readonly labelKey: TextKey;
  /** Whether the step lacks nothing. */
  readonly validator: (tip?: Tip) => boolean;
  readonly Icon: IconComponent;
};

/** A step opens once the one before it is complete, whatever the earlier ones lack. */
export function canOpenStep(steps: readonly TipsEditionStep[], stepName: StepName, tip: Tip | undefined) {
  const previous = steps[steps.findIndex((step) => step.stepName === stepName) - 1];
  return !previous || previous.validator(tip);
}
