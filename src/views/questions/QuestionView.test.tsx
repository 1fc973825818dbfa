import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Linking, Platform } from 'react-native';
import { DEFAULT_DESIGN } from '#/models/design/design';
import type { Question, QuestionType } from '#/models/quizz/question';
import type { SelectedChoice } from '#/models/quizz/rules/answerResults';
import { SELECT_MEMBER_CONFIG } from '#/store/ActionTypes';
import { SAVE_APP_PARAMS } from '#/store/action-types/AppContextActionTypes';
import { initStore } from '#/store/initStore';
import { ImageWithZoom } from '#/views/content/zoom/ImageWithZoom';
import { questionWith } from '#test/fixtures/questions';
import { renderWithStore } from '#test/renderWithStore';
import { configOf } from '#test/stateAfter';
import { settings } from '../../../app/settings';
import { QuestionTitleText } from './frame/QuestionTitleText';
import { QuestionView, type QuestionViewProps } from './QuestionView';

const METALS = ['*Iron', 'Wood', '*Zinc'];
const icons = [{ type: 'site', url: '/picture.png' }];

const onReport = jest.fn();
const reportedValues = () => onReport.mock.calls.map(([choices]) => choices.map(({ value }: SelectedChoice) => value));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const isPressed = (name: string) => screen.getByRole('button', { name }).props.accessibilityState.checked;
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** Keeps the selection, and gives the view no more than a tip or a drill does. */
function Holder(props: Partial<QuestionViewProps> & { question: Question }) {
  const [selection, setSelection] = useState<readonly SelectedChoice[]>([]);
  return (
    <QuestionView
      design={DEFAULT_DESIGN}
      selectedChoices={selection}
      onChoiceSelected={(choices, options) => {
        setSelection(choices);
        onReport(choices, options);
      }}
      {...props}
    />
  );
}

const show = (question: Question, props?: Partial<QuestionViewProps>) =>
  renderWithStore(<Holder question={question} {...props} />);

beforeEach(() => {
  jest.useFakeTimers();
  onReport.mockClear();
  initStore();
});
afterEach(() => jest.restoreAllMocks());

describe.each([
  ['texts', undefined],
  ['pictures', 'image'],
])('choices that are %s', (_, contentType) => {
  it('reports a single choice when it changes, to be confirmed later', () => {
    show(questionWith('simple', METALS, { contentType }));
    for (const name of ['Wood', 'Wood', 'Zinc']) press(name);

    expect(reportedValues()).toEqual([[1], [2]]);
    expect(onReport).toHaveBeenLastCalledWith(expect.anything(), undefined);
    expect(['Iron', 'Wood', 'Zinc'].map(isPressed)).toEqual([false, false, true]);
  });

  it('reports a whole selection, in the order of picking', () => {
    show(questionWith('multiple', METALS, { contentType }));
    for (const name of ['Iron', 'Zinc', 'Wood', 'Zinc']) press(name);

    expect(reportedValues()).toEqual([[0], [0, 2], [0, 2, 1], [0, 1]]);
    expect(['Iron', 'Wood', 'Zinc'].map(isPressed)).toEqual([true, true, false]);
  });
});

it('shows the recorded choice rather than the selection', () => {
  const question = questionWith('simple', METALS);
  show(question, {
    questionIsAnswered: true,
    answeredChoices: question.choices!.slice(2),
    selectedChoices: [{ value: 0 }],
  });
  expect(['Iron', 'Zinc'].map(isPressed)).toEqual([false, true]);
});

it('numbers the pictures that have no name', () => {
  show(questionWith('simple', ['', '*'], { contentType: 'image' }));
  press('Picture 2');
  expect(reportedValues()).toEqual([[1]]);
});

describe('true or false', () => {
  const question = questionWith('truefalse', ['*', '']);
  const answeredTrue = { questionIsAnswered: true, answeredChoices: question.choices!.slice(0, 1) };

  it.each([
    ['True', 0],
    ['False', 1],
  ])('has %s recorded once', (name, value) => {
    show(question);
    press(name);
    expect(isPressed(name)).toBe(true);
    expect(onReport).not.toHaveBeenCalled();
    press(name);
    wait(1000);
    expect(onReport.mock.calls).toEqual([[[{ value }], { withValidation: true }]]);
  });

  it('never reports a side that was taken back in time', () => {
    show(question);
    press('True');
    press('False');
    wait(1000);
    expect(new Set(reportedValues().flat())).toEqual(new Set([1]));
  });

  it('reports a press whose screen goes before the button has grown', () => {
    show(question);
    press('False');
    screen.unmount();
    wait(1000);
    expect(reportedValues()).toEqual([[1]]);
  });

  it.each([
    ['answered', answeredTrue],
    ['locked', { isDisabled: true }],
  ])('takes no press when it is %s', (_, props) => {
    show(question, props);
    press('False');
    wait(1000);
    expect(onReport).not.toHaveBeenCalled();
    expect(isPressed('False')).toBe(false);
  });

  it("reports an exam's change of answer, but not the showing of it", () => {
    show(question, { ...answeredTrue, isEvaluation: true });
    wait(1000);
    press('True');
    wait(1000);
    expect(onReport).not.toHaveBeenCalled();

    press('False');
    wait(1000);
    expect(reportedValues()).toEqual([[1]]);
  });
});

describe('the frame', () => {
  it('joins the first two lines of a title with a blank', () => {
    show(questionWith('simple', METALS, { title: '  One\ntwo\nthree ' }));
    expect(screen.getByText('One two')).toBeOnTheScreen();
    expect(screen.getByText('three')).toBeOnTheScreen();
  });

  it.each([
    ['simple', 1],
    ['image-map', 0],
  ] as const)('gives a question of type %s %i header picture', (type, count) => {
    show(questionWith(type, METALS, { icons }));
    expect(screen.UNSAFE_queryAllByType(ImageWithZoom)).toHaveLength(count);
  });

  it.each([
    ['waits on another slide', { isActiveIndex: false }],
    ['lies under its feedback', { feedbackIsVisible: true }],
  ])('is silent and out of reach while it %s', (_, props) => {
    show(questionWith('simple', METALS), props);
    expect(screen.queryByRole('button')).toBeNull();
    expect(screen.UNSAFE_getByType(QuestionTitleText).props.isActive).toBe(false);
  });

  it('draws an image map only while it is the active question', () => {
    show(questionWith('image-map', []), { isActiveIndex: false });
    expect(screen.toJSON()).toBeNull();
  });
});

describe('a type of a later version', () => {
  const question = questionWith('hologram' as QuestionType, METALS);

  it.each([
    ['https://store.test/own', 'https://store.test/own'],
    ['', 'https://store.test/edition'],
  ])('asks for an update, when the organisation names the store page "%s"', (storeUrl, opened) => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const storeUrls = { android: 'https://store.test/edition', ios: 'https://store.test/other' };
    const { dispatch } = initStore();
    dispatch({ type: SAVE_APP_PARAMS, payload: { appConfig: { ...settings, storeUrls } } });
    dispatch({
      type: SELECT_MEMBER_CONFIG,
      newConfig: configOf('own', { nativeAppsInfos: { android: { storeUrl } } }),
    });
    show(question);
    press('Update app now');
    expect(openURL).toHaveBeenLastCalledWith(opened);
  });

  it('has nothing to offer in a browser', () => {
    jest.replaceProperty(Platform, 'OS', 'web');
    show(question);
    expect(screen.queryByText('Update needed')).toBeNull();
  });
});
