/*
 * Runs the shared scale question with a slider whose picture is the gauge.
 */
import type { AnswerViewProps } from '../questionProps';
import { ScaleQuestion } from '../scale/ScaleQuestion';
import { EvaluationSlider } from './EvaluationSlider';

export function EvaluationQuestion(props: AnswerViewProps) {
  return <ScaleQuestion {...props} Slider={EvaluationSlider} />;
}
