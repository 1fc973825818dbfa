import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import type { Lesson } from '#/models/lessons/lesson';
import { getQuestions } from '#/models/lessons/lessonQuestions';
import type { Question } from '#/models/quizz/question';
import { goToStartLesson } from '#/navigation/actions/pages';
import { navigationRef } from '#/navigation/navigationService';
import { getCurrentState, getDispatch } from '#/store/store';
import { DEMO_ACCOUNT } from '#dev-server/seed/organisation';
import { eventually, tap } from './device';

// A view is found and used in one go: by the next turn of the event loop it may be gone.

export const see = (name: string) => eventually(() => control(name));

export const press = (name: string, role?: string) => eventually(() => tap(control(name, role)));

export async function logIn() {
  await type('Enter your email', DEMO_ACCOUNT.email);
  await press('Confirm');
  await type('Enter your password', DEMO_ACCOUNT.password);
  await press('Login');
}

/** As a link would, once the home stands: which cards a list has drawn depends on the seed. */
export async function openStartPage(lesson: Lesson) {
  await see('See more');
  await eventually(() => expect(getCurrentState().lessonsPrivate.lessonsPrivate).toHaveProperty(lesson._id));
  act(() => getDispatch()(goToStartLesson(lesson._id)));
  await see('Start');
}

/** Does what each screen asks for and answers right, from wherever the lesson stands up to its finish page. */
export async function playLesson(lesson: Lesson) {
  const unanswered = new Set(getQuestions(lesson));
  let last: { button: ReactTestInstance; route: string } | undefined;

  function takeStep(): Question | 'finished' | undefined {
    if (screen.queryByRole('heading', { name: 'Capsule completed!' })) return 'finished';

    const view = screen.queryByLabelText('Question');
    const question = view && [...unanswered].find(({ title }) => within(view).queryByText(title!));
    if (question) return question;

    const button = control(/^(Start|Continue|Next|Finish capsule)$/);
    const route = JSON.stringify([navigationRef.getCurrentRoute(), unanswered.size]);
    if (button === last?.button && route === last.route) throw new Error(`The lesson does not go on from ${route}`);
    last = { button, route };
    tap(button);
  }

  for (let step = await eventually(takeStep); step !== 'finished'; step = await eventually(takeStep)) {
    if (!step) continue;
    await answer(step);
    unanswered.delete(step);
  }
}

async function answer({ choices, type }: Question) {
  for (const { good, name, label } of choices!) if (good) await press((name ?? label)!);
  if (type !== 'truefalse') await press('Confirm');
}

/** Not by `getAllByRole`, which prints every view each time that it finds none. */
function control(name: string | RegExp, role = 'button') {
  const [view] = screen.queryAllByRole(role, { name, disabled: false });
  if (!view) throw new Error(`There is no ${role} named ${name} that can be used`);
  return view;
}

export const type = (label: string, text: string) =>
  eventually(() => fireEvent.changeText(screen.getAllByLabelText(label).find(isField)!, text));

const isField = ({ props }: ReactTestInstance) => Boolean(props.onChangeText);
