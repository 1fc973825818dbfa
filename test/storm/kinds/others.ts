import { activeRevision } from '#/models/revision/selectors';
import { startTipsActivity, suspendUserActivity } from '#/services/activities/actions';
import { markBadgeAsRead } from '#/services/badges/actions';
import { createLessonSuggestion } from '#/services/lesson-suggestions/actions';
import { changeFavorite } from '#/services/lessons/favoriteActions';
import { addAnswerToRevisionSession, createRevision, finishRevision } from '#/services/revision/actions';
import { createLessonToShare, createTipsToShare } from '#/services/shares/actions';
import { acceptCgus } from '#/services/terms/actions';
import { START_CONSOLIDATION_SESSION } from '#/store/ActionTypes';
import type { Database } from '#dev-server/kit/database';
import { activities as activityRows } from '#dev-server/seed/activities';
import { wonBadges } from '#dev-server/seed/badges';
import { lessonSuggestions } from '#dev-server/seed/lessons';
import { OWNER_MEMBER_ID, TOS_VERSION } from '#dev-server/seed/organisation';
import { revisions as revisionRows } from '#dev-server/seed/revisions';
import { shares } from '#dev-server/seed/shares';
import { favoritePlaylists } from '#dev-server/seed/tracks';
import { COLLEAGUE_IDS, DEMO_USER_ID, users } from '#dev-server/seed/users';
import { choiceQuestion } from '#test/fixtures/progress';
import { type Kind, pickSubject } from '../kind';
import { BADGE_IDS, LESSONS, TIPS, WITHDRAWN } from '../world';

// Records that never change once they are made.

/** They travel without a client id, so one whose answer was lost before a restart arrives again: it must be there at least once. */
export const activities: Kind = {
  make({ dispatch, ledger, random, word, isDoomed }) {
    const tipsId = isDoomed ? WITHDRAWN.lesson._id : random.pick(TIPS)._id;
    dispatch(startTipsActivity({ tipsId, tipsActiveCid: word }));
    dispatch(suspendUserActivity());
    ledger.note(activities, word, tipsId, isDoomed);
  },
  onServer: (db) => [...new Map([...activityRows(db).values()].map((row) => [row._tipsActiveCid!, row._tipsId]))],
  inOutbox: ({ userActivity }) =>
    Object.values(userActivity.userActivities).flatMap(({ _id, _tipsActiveCid }) => (_id ? [] : [_tipsActiveCid!])),
};

export const lessonShares: Kind = {
  make({ dispatch, ledger, random, isDoomed }) {
    const { _id } = isDoomed ? WITHDRAWN.lesson : random.pick(LESSONS);
    const { clientId, _userId } = dispatch(createLessonToShare(_id, random.pick(COLLEAGUE_IDS)));
    ledger.note(lessonShares, isDoomed ? clientId : `${_id} for ${_userId}`, isDoomed ? undefined : 'shared', false);
  },
  onServer: (db) => storedShares(db, '_lessonId'),
  inOutbox: ({ share }) => Object.keys(share.lessonsSharedTemp),
};

export const tipShares: Kind = {
  make({ dispatch, ledger, random, isDoomed }) {
    const { _id } = isDoomed ? WITHDRAWN.tip : random.pick(TIPS);
    const { clientId, _userId } = dispatch(createTipsToShare(_id, random.pick(COLLEAGUE_IDS)));
    ledger.note(tipShares, isDoomed ? clientId : `${_id} for ${_userId}`, isDoomed ? undefined : 'shared', false);
  },
  onServer: (db) => storedShares(db, '_tipsId'),
  inOutbox: ({ share }) => Object.keys(share.tipsSharedTemp),
};

export const suggestions: Kind = {
  make({ dispatch, ledger, random, word, isDoomed }) {
    const question = choiceQuestion(word);
    const { clientId } = dispatch(createLessonSuggestion(question, isDoomed ? WITHDRAWN.lesson : random.pick(LESSONS)));
    ledger.note(suggestions, clientId, question, isDoomed);
  },
  onServer: (db) => [...lessonSuggestions(db).values()].map(({ clientId, question }) => [clientId, question]),
  inOutbox: ({ lessonsSuggestion }) => Object.keys(lessonsSuggestion.lessonsSuggestionTemp),
};

/** Of several changes of one lesson, only the last counts. */
export const favorites: Kind = {
  make(scene) {
    const { dispatch, ledger, random, isDoomed } = scene;
    const lessonId = (isDoomed ? WITHDRAWN.lesson : pickSubject(scene, LESSONS))._id;
    const isFavorite = random.chance(0.7);
    dispatch(changeFavorite({ lessonId, isFavorite }));
    const form = isFavorite ? 'listed' : 'left out';
    ledger.note(favorites, lessonId, isDoomed ? undefined : form, false);
  },
  onServer: (db) =>
    [...(favoritePlaylists(db).get(DEMO_USER_ID)?.lessons ?? [])].map(([id, { isListed }]) => [
      id,
      isListed ? 'listed' : 'left out',
    ]),
  inOutbox: ({ tracksPlaylist }) => Object.keys(tracksPlaylist.favoriteChanges),
};

/** The server knows a drill by the time of its start. */
export const drills: Kind = {
  make({ dispatch, getState, ledger, random, word, isDoomed }) {
    const lesson = isDoomed ? WITHDRAWN.lesson : random.pick(LESSONS);
    dispatch(createRevision());
    dispatch({ type: START_CONSOLIDATION_SESSION, startTime: Date.now(), questionIds: [word] });
    ledger.append(drills, String(activeRevision(getState())!.startTimeStamp), word, isDoomed);
    dispatch(addAnswerToRevisionSession(lesson, null, { _id: word }, { _questionId: word, results: [] }));
    dispatch(finishRevision(0));
  },
  onServer: (db) =>
    [...revisionRows(db).values()].map(({ startTimeStamp, answers }) => [
      String(startTimeStamp),
      answers.map(({ _questionId }) => _questionId),
    ]),
  inOutbox: ({ revisions }) => Object.values(revisions.revisions).map(({ startTimeStamp }) => String(startTimeStamp)),
};

export const badgesRead: Kind = {
  make({ dispatch, ledger, random, isDoomed }) {
    const badgeId = isDoomed ? WITHDRAWN.badgeId : random.pick(BADGE_IDS);
    dispatch(markBadgeAsRead(badgeId));
    ledger.note(badgesRead, badgeId, isDoomed ? undefined : 'read', false);
  },
  onServer: (db) => BADGE_IDS.filter((id) => wonBadges(db).get(id)?.acknowledged).map((id) => [id, 'read']),
  inOutbox: ({ badgeRules }) => Object.keys(badgeRules.badgesToMarkAsRead),
};

/** One for the organisation: the latest counts. The first names a version that is not in force. */
export const termsAccepted: Kind = {
  make({ dispatch, ledger }) {
    const isFirst = ledger.of(termsAccepted).size === 0;
    dispatch(acceptCgus(isFirst ? TOS_VERSION + 1 : TOS_VERSION));
    ledger.note(termsAccepted, OWNER_MEMBER_ID, TOS_VERSION, isFirst);
  },
  onServer: (db) =>
    (users(db).get(DEMO_USER_ID)?.acceptedTosVersions ?? []).map(({ _ownerMemberId, version }) => [
      _ownerMemberId!,
      version,
    ]),
  inOutbox: ({ userProfile }) => Object.keys(userProfile.acceptancesToSend),
};

const storedShares = (db: Database, content: '_lessonId' | '_tipsId') =>
  [...shares(db).values()]
    .filter((share) => share._senderId === DEMO_USER_ID && share[content])
    .map((share) => [`${share[content]} for ${share._userId}`, 'shared'] as const);
