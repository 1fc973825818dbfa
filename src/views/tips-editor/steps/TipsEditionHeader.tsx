import { getCurrentEditedTip } from '#/models/tips/editing/editList';
import { useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { HeaderContainer } from '#/views/components/page/header/HeaderContainer';
import { TipsUploadBanner } from '../uploads/TipsUploadBanner';
import type { StepName, TipsEditionStep } from './steps';

type Props = {
  steps: readonly TipsEditionStep[];
  stepName: StepName;
  sourcePage?: string;
  tipsCid?: string;
  onStepPress: (stepName: StepName) => void;
};

export function TipsEditionHeader({ steps, stepName, tipsCid, onStepPress }: Props) {
  const tip = useAppSelector((state) => getCurrentEditedTip(state, tipsCid));
  return (
    <>
      <HeaderContainer>
        {steps.map((step) => (
          <RoundedButton
            key={step.stepName}
            look={step.stepName === stepName ? 'primary' : 'quiet'}
            text={step.stepName}
            onPress={() => onStepPress(step.stepName)}
          />
        ))}
      </HeaderContainer>
      {tip && <TipsUploadBanner currentTip={tip} hasText />}
    </>
  );
}
