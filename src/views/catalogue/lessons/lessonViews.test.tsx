import { fireEvent, screen } from '@testing-library/react-native';
import { DEFAULT_DESIGN } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { initStore } from '#/store/initStore';
import { aCategory, aLesson, byId, idsOf, progressIn } from '#test/catalogueFixtures';
import { renderWithStore } from '#test/renderWithStore';
import { LessonDetailedCardItem } from './cards/LessonDetailedCardItem';
import { LessonVerticalCardHorizontalListWithTitle } from './cards/LessonVerticalCardHorizontalList';
import { RatingIcon } from './lessonIcons';
import { LessonItem } from './rows/LessonItem';
import { LessonItemsBlock } from './rows/LessonItemsBlock';

const design = { ...DEFAULT_DESIGN, displayLessonAuthor: true };
const categories = byId(aCategory('Sales'), aCategory('Safety'), aCategory('Care'));

const finished = (success: boolean): Partial<Lesson> => ({
  lessonAchieved: true,
  lessonActive: progressIn('Lamps', { achieved: 100, stats: { success } }),
});
const underWay = (achieved: number): Partial<Lesson> => ({
  useExternalResults: true,
  lessonActive: progressIn('Lamps', { achieved }),
});

beforeEach(() => void initStore());

test.each<[string, Partial<Lesson>, string[], RegExp]>([
  ['opened only', underWay(0), ['0%', '0 views', '1.5k pts'], /vote|In progress/],
  ['under way', underWay(40), ['40%', 'In progress'], /Success/],
  ['succeeded', finished(true), ['100%', 'Success'], /Failure/],
  ['failed', finished(false), ['100%', 'Failure'], /Success/],
  ['rated once', { metrics: { score: 4.46, ratings: 1, view: 1 } }, ['4.5 (1 vote)', '1 view'], /views/],
  ['popular', { metrics: { score: 4, ratings: 1234 } }, ['4 (1.2k votes)'], /1234/],
  ['played in sessions', { registrationMode: 'session' }, ['SESSION'], /pts|min/],
  ['in several categories', { categories: idsOf('Sales', 'gone', 'Safety', 'Care') }, ['SALES', '+2'], /SAFETY/],
  ['by one author', { authors: [], author: { _id: 'a', alias: 'Amara' } }, ['Amara'], /authors/],
  ['by two', { authors: [{ _id: 'a', alias: 'Amara' }, { _id: 'b' }] }, ['authors'], /Amara/],
])('the card of a lesson %s', (_, fields, texts, absent) => {
  const lesson = aLesson('Lamps', { points: 1500, duration: 180, ...fields });
  renderWithStore(<LessonDetailedCardItem lesson={lesson} design={design} categories={categories} />);
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText(absent)).toBeNull();
});

test.each<[string, Partial<Lesson>, string | undefined, boolean]>([
  ['not started', {}, undefined, true],
  ['behind a code', { activationMode: 'code', registrationMode: 'session' }, undefined, false],
  ['a battle that was lost', { playMode: 'battle', ...finished(false) }, 'Failure', false],
  ['a session that is done', { registrationMode: 'session', ...finished(true) }, 'Success', false],
  ['a session', { registrationMode: 'session' }, 'Session', false],
])("a row's badge: %s", (_, fields, label, showsDuration) => {
  renderWithStore(<LessonItem lesson={aLesson('Lamps', { duration: 180, ...fields })} mainColor="#003780" />);
  expect(screen.queryByLabelText(/Success|Failure|Session/)?.props['aria-label']).toBe(label);
  expect(screen.queryAllByText(/^3 min/)).toHaveLength(showsDuration ? 1 : 0);
});

test.each([
  [3.5, 4],
  [3.49, 3],
])("a rating of %d fills %s stars, whatever the lesson's older figure", (score, stars) => {
  const lesson = aLesson('Lamps', { metrics: { score: 1 } });
  renderWithStore(<LessonItem lesson={lesson} lessonActivity={{ _id: lesson._id, score }} mainColor="#003780" />);
  expect(screen.UNSAFE_getAllByType(RatingIcon)).toHaveLength(stars);
});

describe.each([
  ['rows', LessonItemsBlock],
  ['cards', LessonVerticalCardHorizontalListWithTitle],
])('a block of %s', (_, Block) => {
  const lessons = ['a', 'b', 'c', 'd'].map((letter) => aLesson(`Lesson ${letter}`));

  test.each([
    [2, 2, 'See more (2)'],
    [4, 4, undefined],
    [undefined, 4, undefined],
  ])('with at most %s lessons', (maxNbrOfItems, count, link) => {
    const onItemPress = jest.fn();
    renderWithStore(
      <Block title="Block" {...{ lessons, design, maxNbrOfItems, onItemPress }} onShowMorePress={() => {}} />,
    );
    expect(screen.getAllByText(/^Lesson/)).toHaveLength(count);
    expect(screen.queryByText(/See more/)?.props.children).toBe(link);

    fireEvent.press(screen.getByText('Lesson b'));
    expect(onItemPress.mock.calls).toEqual([[lessons[1]]]);
  });
});
