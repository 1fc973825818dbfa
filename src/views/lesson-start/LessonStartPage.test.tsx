import { act, fireEvent, screen } from '@testing-library/react-native';
import { lastValueFrom } from 'rxjs';
import type { UrlLaunchParams } from '#/models/launch/appCreationParams';
import type { Lesson } from '#/models/lessons/lesson';
import { fetchLessonsActive } from '#/services/active-lessons/actions';
import { REMOVE_LESSONS_ACCESS, SAVE_CHAPTERS, SAVE_LESSON_SHELL } from '#/store/ActionTypes';
import { SCREEN_BREAK_POINTS_CHANGED } from '#/store/action-types/AppContextActionTypes';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { lessons } from '#dev-server/seed/lessons';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { LessonStartPage } from './LessonStartPage';

const WINDOWS = [
  { width: 390, height: 844 },
  { width: 1440, height: 900 },
];

describe.each(WINDOWS)('on a device $width wide', (windowDimensions) => {
  // Before the server stops, which fails the requests that are still under way.
  afterEach(() => screen.unmount());

  async function prepare(changes: Partial<Lesson>, urlLaunchParams?: UrlLaunchParams, key = 'writing') {
    const { server, store } = await startSignedInApp({ urlLaunchParams });
    const lesson = { ...lessons(server.db).get(lessonIdOf(key))!, ...changes };
    lessons(server.db).set(lesson._id, lesson);
    store.dispatch({ type: SCREEN_BREAK_POINTS_CHANGED, windowDimensions });
    return {
      store,
      lesson,
      trouble: server.trouble,
      show: () => renderWithStore(<LessonStartPage lessonId={lesson._id} />),
    };
  }

  test('a code is scanned, not typed', async () => {
    (await prepare({ activationMode: 'code' })).show();
    await screen.findByRole('button', { name: 'Scan a code' });
    expect(screen.queryByPlaceholderText('Insert the capsule code here')).toBeNull();
  });

  test('a server that is busy for a moment leaves a button to try again', async () => {
    const { show, trouble, lesson } = await prepare({});
    trouble.on(new RegExp(`/lessons/${lesson._id}$`), { status: 503, times: 1 });
    show();
    fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
    await screen.findByRole('button', { name: 'Start' });
  });

  test.each([
    ['sco-lesson', 0],
    ['sco-track', 1],
  ] as const)('a launch of type %s leads nowhere else', async (integrationType, backButtons) => {
    const { show, trouble } = await prepare({}, { integrationType });
    show();
    await screen.findByRole('button', { name: 'Start' });
    expect(screen.queryAllByRole('button', { name: 'Previous' })).toHaveLength(backButtons);
    expect(screen.queryByRole('button', { name: 'See more' })).toBeNull();
    expect(trouble.requests.filter(({ path }) => path.endsWith('recommandations'))).toEqual([]);
  });

  test.each([
    [0, 'Revise'],
    [1, 'Start'],
  ])('after a failed first fetch of progress, and %i more, a finished lesson offers "%s"', async (more, label) => {
    const { store, show, trouble } = await prepare({}, undefined, 'phishing');
    trouble.on('GET /v1/user/active-lessons', { drop: 'request', times: 1 + more });
    await lastValueFrom(store.dispatch(fetchLessonsActive())).catch(() => {});
    trouble.on('GET /v1/user/active-lessons', { delayMs: 500 });
    show();
    expect(await screen.findByRole('button', { name: /^(Start|Revise)$/ })).toHaveAccessibleName(label);
  });

  test('chapters from the device end the error of a request that had no answer', async () => {
    const { store, lesson, show, trouble } = await prepare({});
    store.dispatch({ type: SAVE_LESSON_SHELL, lessons: { [lesson._id]: { ...lesson, chapters: [] } } });
    trouble.on('GET', { drop: 'request' });
    show();
    await screen.findByRole('button', { name: 'Retry' });

    act(() => void store.dispatch({ type: SAVE_CHAPTERS, chapters: { [lesson._id]: lesson.chapters! } }));
    expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
    expect(screen.getByText(lesson.summary!)).toBeTruthy();
  });

  test('a lesson that a full load takes away is fetched again', async () => {
    const { store, lesson, show } = await prepare({});
    show();
    await screen.findByText(lesson.summary!);

    act(() => void store.dispatch({ type: REMOVE_LESSONS_ACCESS, payload: [lesson._id] }));
    expect(screen.queryByText(/do not have access/)).toBeNull();
    await screen.findByText(lesson.summary!);
  });

  test('sessions that could not be fetched are not "none"', async () => {
    const { show, trouble } = await prepare({ registrationMode: 'session' });
    trouble.on(/session/, { status: 500 });
    show();
    const retry = await screen.findByRole('button', { name: 'Retry' });
    expect(screen.queryByText('No session available')).toBeNull();

    trouble.clear();
    fireEvent.press(retry);
    expect(await screen.findAllByText('No session available')).not.toEqual([]);
  });
});
