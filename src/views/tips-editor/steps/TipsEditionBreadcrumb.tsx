/*
 * Draws the steps as a row of tab buttons with a chevron between neighbours. The colours, and
 * whether a step can be opened, are worked out from the tip on each render, and nothing is kept
 * here. A press hands the name of the step to the parent, which does the navigation.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Tip } from '#/models/tips/tip';
import { Touchable } from '#/views/components/buttons/Touchable';
import { lineIcon } from '#/views/components/icons/icon';
import { canOpenStep, type StepName, type TipsEditionStep } from './steps';

type Props = {
  tip?: Tip;
  steps: readonly TipsEditionStep[];
  actualStepName: StepName;
  onStepPress: (stepName: StepName) => void;
};

const NextIcon = lineIcon(ChevronRight);

/** The steps in their order, green once they are complete. */
export function TipsEditionBreadcrumb({ tip, steps, actualStepName, onStepPress }: Props) {
  return (
    <View role="tablist" style={styles.line}>
      {steps.map((step, index) => {
        // Undefined for the first step, which therefore has no chevron. A chevron takes the colour
        // of the step before it: with step 1 complete and step 2 not, the first chevron is green
        // and the second grey.
        const before = steps[index - 1];
        // The current step is not disabled, even where canOpenStep would refuse it, but a press on
        // it does nothing.
        const isCurrent = step.stepName === actualStepName;
        return (
          <Fragment key={step.stepName}>
            {before && <NextIcon fill={colorOf(before, tip)} style={styles.chevron} />}
            <TipsEditionStepButton
              step={step}
              color={colorOf(step, tip)}
              isCurrent={isCurrent}
              disabled={!isCurrent && !canOpenStep(steps, step.stepName, tip)}
              onPress={() => !isCurrent && onStepPress(step.stepName)}
            />
          </Fragment>
        );
      })}
    </View>
  );
}

type ButtonProps = {
  step: TipsEditionStep;
  color: string;
  isCurrent: boolean;
  disabled: boolean;
  onPress: () => void;
};

function TipsEditionStepButton({ step, color, isCurrent, disabled, onPress }: ButtonProps) {
  const t = useTranslation();
  return (
    <Touchable
      accessibilityRole="tab"
      accessibilityState={{ selected: isCurrent }}
      accessibilityLabel={t(step.labelKey)}
      disabled={disabled}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={[styles.step, isCurrent && styles.current]}
    >
      <step.Icon fill={color} style={styles.icon} />
    </Touchable>
  );
}

/**
 * The validator is called without a tip too, so it has to accept undefined.
 */
const colorOf = (step: TipsEditionStep, tip: Tip | undefined) => (step.validator(tip) ? '#4DB133' : '#AAAEB2');

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  step: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
  current: { backgroundColor: '#D3D9DE' },
  icon: { width: 20, height: 20 },
  chevron: { width: 16, height: 16 },
});
