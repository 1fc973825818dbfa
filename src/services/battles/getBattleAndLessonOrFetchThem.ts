/*
 * Finds a battle and then its lesson, from the store or from the server. The battle has to come
 * first, as it names the lesson. A missing battle ends the search with null, without a request for
 * a lesson.
 */
import type { Observable } from 'rxjs';
import { map, of, switchMap } from 'rxjs';
import type { Battle } from '#/models/battles/battle';
import { getBattleFromClientId } from '#/models/battles/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonFromIdIncludingHidden } from '#/models/lessons/mergedLessons';
import { storedOrFetched } from '#/services/request/storedOrFetched';
import type { Thunk } from '#/store/types';
import { fetchLesson } from '../lessons/actions';
import { fetchBattle } from './actions';

/** Emits a battle with its lesson, ready to be played, or null when either stays missing. */
export const getBattleAndLessonOrFetchThem =
  ({ battleClientId }: { battleClientId: string }): Thunk<Observable<{ battle: Battle; lesson: Lesson } | null>> =>
  (dispatch) =>
    dispatch(getBattleOrFetch(battleClientId)).pipe(
      switchMap((battle) =>
        battle
          ? dispatch(getBattleLessonOrFetch(battle)).pipe(map((lesson) => (lesson ? { battle, lesson } : null)))
          : of(null),
      ),
    );

/**
 * Pairs the selector with the request for the same id, so that both look for one battle.
 */
const getBattleOrFetch = (clientId: string) =>
  storedOrFetched((state) => getBattleFromClientId(state, clientId), fetchBattle(clientId));

const getBattleLessonOrFetch = ({ _lessonId }: Battle) =>
  storedOrFetched((state) => {
    // Hidden lessons count too, since a battle may be about one that the learner's lists do not
    // show.
    const lesson = getLessonFromIdIncludingHidden(state, _lessonId);
    // A lesson without chapters, or with an empty list of them, cannot be played. It is treated as
    // missing so that it gets fetched in full.
    return lesson?.chapters?.length ? lesson : undefined;
  }, fetchLesson(_lessonId));
