/*
 * Describes the requests for tips and the shapes that their answers must have. Nothing is sent
 * here: each function returns a description with its path, its query or body and, where an answer
 * is read, a check in `accepts`. `isTip` serves the list, the single tip and the translation
 * alike, so a change to it affects all three.
 */
import type { PublicUser } from '#/models/discussions/discussion';
import { dispensable, isDate, isIds, isImages, isRecords, translatedTexts } from '#/models/helpers/fieldShapes';
import { toLowerCase } from '#/models/helpers/letterCase';
import { isNumber, isText, listOf, optional, orLeftOut, recordWith } from '#/models/helpers/shapes';
import { isQuizz } from '#/models/lessons/lessonShapes';
import type { TipReaction } from '#/models/tips/moods/moods';
import type { ChosenAnswer, Tip } from '#/models/tips/tip';
import { TIPS_METRICS } from '#/models/tips/tipsEnums';
import type { Id } from '#/models/types';
import { IDENTITY_FIELDS, isUserProfile } from '#/models/user/userShapes';
import { apiRequest } from '#/services/request/apiRequest';
import { path } from '#/services/request/path';

export type TipTranslation = { target_lang?: string; tipsId: string; source_lang?: string };

/**
 * The names come from the enum, so a metric that is added there is checked here too. The mood
 * requests use the same check for their counts.
 */
export const isTipMetrics = recordWith(dispensable(isNumber, Object.values(TIPS_METRICS)));

/**
 * At the top level `cid` is the one field with a bare check. The wrapped ones are not demanded in
 * the same way, so code that reads a tip has to cope without them.
 */
export const isTip = recordWith({
  cid: isText,
  ...dispensable(isIds, ['_accessingUserGroupIds', '_categoryIds', 'langs']),
  ...dispensable(isDate, ['createdAt', 'updatedAt']),
  creatorDisplayName: orLeftOut(isText),
  metrics: orLeftOut(isTipMetrics),
  author: orLeftOut(recordWith(IDENTITY_FIELDS)),
  notion: optional(
    recordWith({
      ...translatedTexts(['name', 'mainTitle', 'content']),
      icons: orLeftOut(isImages),
      video: orLeftOut(isRecords),
      quizz: orLeftOut(isQuizz),
    }),
  ),
});

export const fetchTipsUrl = () => apiRequest<Tip[]>({ scope: 'user', path: path`/tips`, accepts: listOf(isTip) });

/**
 * Takes the cid, while translation, users and reactions are asked for by the id that the server
 * gave.
 */
export const fetchSingleTipUrl = (tipCid: string) =>
  apiRequest<Tip>({ scope: 'user', path: path`/tips/${tipCid}`, accepts: isTip });

export const translateTipsUrl = ({ tipsId, target_lang }: TipTranslation) =>
  apiRequest<Tip>({
    method: 'POST',
    scope: 'user',
    path: path`/tips/${tipsId}/translate`,
    body: { target_lang },
    accepts: isTip,
  });

/**
 * A limit of 0 is turned into undefined, the same as no limit given, so it never asks for zero
 * results. The search text is sent in lower case.
 */
export const getTipsUsers = (tipId: Id, search = '', maxResults?: number) =>
  apiRequest<{ results: PublicUser[] }>({
    scope: 'user',
    path: path`/tips/${tipId}/users`,
    query: { search: toLowerCase(search), maxResults: maxResults || undefined },
    accepts: recordWith({ results: listOf(isUserProfile) }),
  });

/**
 * The answer may be undefined, so a caller has to handle that besides an empty list.
 */
export const getUsersReactions = (tipId: Id) =>
  apiRequest<TipReaction[] | undefined>({
    scope: 'user',
    path: path`/tips/${tipId}/reactions`,
    accepts: optional(listOf(recordWith({ _userId: isText, user: orLeftOut(recordWith(IDENTITY_FIELDS)) }))),
  });

/**
 * The path names both the tip and the chosen discussion, so no body is needed.
 */
export const getSetChosenAnswerOnTipUrl = ({ tipsId, discussionId }: ChosenAnswer) =>
  apiRequest({ method: 'PUT', scope: 'user', path: path`/tips/${tipsId}/discussions/${discussionId}` });
