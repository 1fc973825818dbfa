import { act, screen } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import { fetchLesson } from '#/services/lessons/actions';
import { fetchAllPrivateLessonsSinceLastUpdate } from '#/services/lessons/listActions';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { BattleListItem } from './BattleListItem';

it('says that its lesson is gone only once the list of lessons has come', async () => {
  const { store } = await startSignedInApp();
  const battle = { clientId: 'b', _lessonId: 'gone', users: [], lastUpdate: new Date().toISOString() };
  renderWithStore(<BattleListItem battle={battle} />);
  const text = () => screen.queryByText('You no longer have access to this capsule');

  await act(() => lastValueFrom(store.dispatch(fetchLesson(lessonIdOf('welcome')))));
  expect(text()).toBeNull();
  await act(() => lastValueFrom(store.dispatch(fetchAllPrivateLessonsSinceLastUpdate())));
  expect(text()).toBeOnTheScreen();
});
