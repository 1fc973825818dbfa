/*
 * Connects the quiz form to the tip being edited, with no local copy of the question. Each change
 * is dispatched as a function that takes the tip, works out its new question and puts it back; the
 * form then shows what the tip holds. A tip without a question displays an empty one, which isn't
 * stored by being shown.
 */
import { createDefaultQuestion, createEmptyQuestion } from '#/models/authoring/questionFactories';
import type { Design } from '#/models/design/design';
import { QUESTION_TYPES, type Question } from '#/models/quizz/question';
import { getQuestionOfType, getQuestionWithChoices, getTipWithQuestion } from '#/models/tips/editing/tipQuestion';
import type { Tip } from '#/models/tips/tip';
import { getTipQuestion } from '#/models/tips/tipContent';
import { editLocalTip } from '#/services/tips/editing/localActions';
import { useAppDispatch } from '#/store/hooks';
import { KeyboardAvoidingContainer } from '#/views/components/page/KeyboardAvoidingContainer';
import { centredForm, stepPage } from '../content/columns';
import { EditContentQuizzForm } from './EditContentQuizzForm';

type Props = { currentTip: Tip; design: Design };

export function EditContentQuizzView({ currentTip, design }: Props) {
  const dispatch = useAppDispatch();
  const question = getTipQuestion(currentTip);

  // The question is read from the tip handed to the updater, not from this render, so an edit
  // builds on that tip's latest state. If there is none, the change starts from a default
  // question.
  const edit = (change: (question: Question) => Question | undefined) =>
    dispatch(
      editLocalTip(currentTip.cid, (tip) =>
        getTipWithQuestion(tip, change(getTipQuestion(tip) ?? createDefaultQuestion())),
      ),
    );

  const changeType = (type: Question['type']) => {
    // Pressing the choice button on a multiple choice question stops here, so it isn't turned back
    // into a single choice one. Pressing "no quiz" without a question also ends here, as both
    // types are undefined.
    if (isSameChoice(type, question?.type)) return;
    // An undefined type passes straight through as the result, and the tip is then given no
    // question.
    edit((current) => type && getQuestionOfType(current, type));
  };

  return (
    <KeyboardAvoidingContainer useScrollView style={stepPage}>
      <EditContentQuizzForm
        containerStyle={centredForm}
        design={design}
        question={question ?? createEmptyQuestion()}
        onTypeChange={changeType}
        onTitleChange={(title) => edit((current) => ({ ...current, title }))}
        onChoicesChange={(choices) => edit((current) => getQuestionWithChoices(current, choices))}
      />
    </KeyboardAvoidingContainer>
  );
}

/** One button stands for one and for several right answers. */
const isSameChoice = (type: Question['type'], current: Question['type']) =>
  type === current || (type === QUESTION_TYPES.SIMPLE && current === QUESTION_TYPES.MULTIPLE);
