import type { Design } from '#/models/design/design';
import { Placeholder } from '#/views/components/Placeholder';

type Props = {
  design: Design;
  nbQuestions: number;
  /** Seconds. */
  maxDelay?: number;
  onStartQuizzEvaluation: () => void;
};

export function QuizzEvaluationWelcomePage(_props: Props) {
  return <Placeholder feature="Evaluation" />;
}
