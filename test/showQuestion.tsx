import { PortalProvider } from '@gorhom/portal';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { DEFAULT_DESIGN } from '#/models/design/design';
import type { Question } from '#/models/quizz/question';
import type { SelectedChoice } from '#/models/quizz/rules/answerResults';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { LoggedPortalHost } from '#/views/components/portals/LoggedPortal';
import { QuestionView, type QuestionViewProps } from '#/views/questions/QuestionView';

type Props = Partial<QuestionViewProps>;

/** Draws a question over a fresh store, with no more inputs than a tip or a drill gives it. */
export function showQuestion(question: Omit<Question, '_id'>, props?: Props) {
  initStore();
  const onReport = jest.fn();
  const asked = { _id: 'question', ...question };
  const tree = (changed?: Props) => (
    <Provider store={getStore()}>
      <PortalProvider>
        <QuestionView question={asked} design={DEFAULT_DESIGN} onChoiceSelected={onReport} {...props} {...changed} />
        <LoggedPortalHost />
      </PortalProvider>
    </Provider>
  );
  const { rerender } = render(tree());

  return {
    onReport,
    /** The values of each report. */
    reported: () => onReport.mock.calls.map(([choices]) => choices.map(({ value }: SelectedChoice) => value)),
    change: (changed: Props) => rerender(tree(changed)),
  };
}
