import type { LessonActive } from '#/models/progress/lessonActive';
import { daysAgo } from '#dev-server/kit/time';
import { aLesson, aTrack, byId, holding, idOf, idsOf, names, progressIn, stateWith } from '#test/catalogueFixtures';
import {
  getPreviewTracksRecommandationList,
  getRecommandedTracksSortByMandatory,
  getTrackRecommendations,
} from './recommendations';
import type { TrackRecommendation } from './track';

const mandatory = { _userGroupIds: idsOf('mine'), startDate: daysAgo(2) };
const hotTopic = { ...mandatory, endDate: daysAgo(-2) };

/** Each track has one lesson, of the same name. */
function recommending(byTrack: Record<string, TrackRecommendation[]>, ...records: LessonActive[]) {
  const tracks = Object.entries(byTrack).map(([title, list]) => aTrack(title, { _recommendedUserGroupIds: list }));
  return stateWith({
    ...holding(
      tracks.map(({ _id, title }) => aLesson(title!, { _accessingTrackIds: [_id] })),
      records,
    ),
    tracks: { tracks: byId(...tracks, aTrack('no lessons', { _recommendedUserGroupIds: [mandatory] })) },
    userGroups: { userGroups: byId({ _id: idOf('mine') }) },
  });
}

test('a track is recommended to its groups, during its period, until it is completed', () => {
  const state = recommending(
    {
      both: [hotTopic, mandatory],
      'other group': [{ ...mandatory, _userGroupIds: idsOf('theirs') }],
      'not yet': [{ ...mandatory, startDate: daysAgo(-1) }],
      over: [{ ...mandatory, endDate: daysAgo(1) }],
      completed: [mandatory],
    },
    progressIn('completed', { achieved: 100 }),
  );
  expect(getTrackRecommendations(state)).toEqual({ [idOf('both')]: { ...mandatory, _trackId: idOf('both') } });
});

test('mandatory tracks come first, and of each kind those that are begun; the preview takes one of each', () => {
  const state = recommending(
    { hot: [hotTopic], 'hot, begun': [hotTopic], due: [mandatory], 'due, begun': [mandatory] },
    progressIn('hot, begun'),
    progressIn('due, begun'),
  );
  expect(names(getRecommandedTracksSortByMandatory(state))).toEqual(['due, begun', 'due', 'hot, begun', 'hot']);
  expect(names(getPreviewTracksRecommandationList(state))).toEqual(['due, begun', 'hot, begun']);
});

test('a preview of one kind draws two different tracks, and keeps them between renders', () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  const state = recommending({ a: [mandatory], b: [mandatory], c: [mandatory] });
  expect(names(getPreviewTracksRecommandationList(state))).toEqual(['a', 'b']);

  random.mockReturnValue(0.99);
  expect(names(getPreviewTracksRecommandationList({ ...state }))).toEqual(['a', 'b']);
  random.mockRestore();
});
