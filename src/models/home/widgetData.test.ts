import { sortedAuthors } from './widgetData';

test('contributors are ordered by their last work, then by how much they made', () => {
  const contributors = [
    { _id: 'March', lastCreatorDate: '2024-03-01', nbLessons: 9 },
    { _id: 'never' },
    { _id: 'never, with a tip', nbTips: 1 },
    { _id: 'May', lastCreatorDate: '2024-05-01', nbLessons: 2 },
    { _id: 'May, with more', lastCreatorDate: '2024-05-01', nbLessons: 1, nbTips: 2 },
  ];
  expect(sortedAuthors(contributors)?.map(({ _id }) => _id)).toEqual([
    'May, with more',
    'May',
    'March',
    'never, with a tip',
    'never',
  ]);
});
