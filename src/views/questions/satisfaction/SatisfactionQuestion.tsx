/*
 * Runs the shared scale question with the animated faces as its slider, adding no state.
 */
import type { AnswerViewProps } from '../questionProps';
import { ScaleQuestion } from '../scale/ScaleQuestion';
import { SatisfactionSlider } from './SatisfactionSlider';

export function SatisfactionQuestion(props: AnswerViewProps) {
  return <ScaleQuestion {...props} Slider={SatisfactionSlider} />;
}
