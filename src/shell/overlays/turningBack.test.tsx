import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { choiceQuestion } from '#test/fixtures/progress';
import { renderWithStore } from '#test/renderWithStore';
import { signIn, startSignedInApp } from '#test/testApp';
import { NoGroupAccess } from '../logged/no-group/NoGroupAccess';
import { ProfileOnboarding } from '../logged/onboarding/ProfileOnboarding';
import { DueAccountValidation } from './DueAccountValidation';
import { DueTerms } from './termsOverlays';

test.each<[string, string, ReactElement]>([
  ['new terms', 'Reject', <DueTerms key="" />],
  ['the securing', 'Previous', <DueAccountValidation key="" />],
  ['a new field of the profile', 'Cancel', <ProfileOnboarding key="" compulsoryFieldsInfo={[{ name: 'site' }]} />],
  ['having no group', 'Back to login screen', <NoGroupAccess key="" design={DEFAULT_DESIGN} />],
])('turning back from %s keeps what is not sent yet', async (_, name, gate) => {
  const { server, store } = await startSignedInApp();
  const suggestion = store.dispatch(createLessonSuggestion(choiceQuestion('why')));
  const { unmount } = renderWithStore(gate);

  fireEvent.press(await screen.findByRole('button', { name }, { timeout: 10_000 }));
  await waitFor(() => expect(store.getState().userProfile.token).toBeUndefined());
  unmount();

  signIn(store, server);
  expect(Object.values(store.getState().lessonsSuggestion.lessonsSuggestionTemp)).toEqual([suggestion]);
});
