import type { IntegrationType } from '#/models/launch/integrationTypes';
import { getLessonsOfTrack } from '#/models/lessons/lists/filters';
import { getAllAvailableLessons, getStoredLessons } from '#/models/lessons/mergedLessons';
import { hasFetchMainLessons } from '#/models/lessons/selectors';
import { shouldShowIntroductionTrack } from '#/models/tracks/introduction';
import { getEnabledTracks, getIntroductionCompulsoryTracks, hasFetchTracks } from '#/models/tracks/selectors';
import type { Track } from '#/models/tracks/track';
import type { RootState } from '#/store/types';
import { getIntegrationType } from '../launch/selectors';

/** Launches that lead straight to one lesson or track, and previews. */
const UNGATED: readonly (IntegrationType | undefined)[] = [
  'preview',
  'preview-standalone',
  'sco-lesson',
  'sco-lesson-standalone',
  'sco-track',
  'sco-track-standalone',
  'web-capsule-locked',
  'web-track-locked',
];

/** What stands between the learner and the home: nothing, the wait for what decides that, or a track that they owe. */
export function getIntroductionGate(state: RootState): 'open' | 'loading' | Track {
  if (UNGATED.includes(getIntegrationType(state))) return 'open';

  const hasTracks = getEnabledTracks(state).length > 0;
  const isDataMissing = !hasTracks || getStoredLessons(state).length === 0;
  const isDataComing = !hasFetchTracks(state) || (hasTracks && !hasFetchMainLessons(state));
  if (isDataMissing && isDataComing) return 'loading';

  const [track] = getIntroductionCompulsoryTracks(state);
  const isOwed =
    track &&
    shouldShowIntroductionTrack(state) &&
    getLessonsOfTrack(getAllAvailableLessons(state), track._id).length > 0;
  return isOwed ? track : 'open';
}
