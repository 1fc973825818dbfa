// Both scales only name the step that was chosen.
export { EvaluationFeedback as SatisfactionFeedback } from '../evaluation/EvaluationFeedback';
