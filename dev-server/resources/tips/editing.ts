import { searchEqual } from '#/models/helpers/search';
import type { Tip, TipNotion } from '#/models/tips/tip';
import type { Id } from '#/models/types';
import type { Database } from '../../kit/database';
import { HttpError, orNotFound } from '../../kit/HttpError';
import { seedId } from '../../kit/ids';
import type { Platform } from '../../kit/platform';
import { signUpload } from '../../kit/storage';
import { now } from '../../kit/time';
import { configs } from '../../seed/config';
import { announceTip, feedActions, withdrawTip } from '../../seed/feed';
import { MEMBER_CONFIG_ID } from '../../seed/organisation';
import { isPublished, type StoredTip, tips } from '../../seed/tips';
import { toPublicUser, users } from '../../seed/users';
import { presentTip } from './views';

export function mountTipEditing({ api, db }: Platform) {
  const listOwnTips = (userId: Id, areDeleted: boolean) =>
    [...tips(db).values()].filter((tip) => tip._creatorId === userId && !!tip.isDeleted === areDeleted);

  function findOwnTip(userId: Id, cid: string) {
    const tip = tips(db).get(cid);
    if (tip && tip._creatorId !== userId) throw new HttpError(403, { message: 'Not your tip' });
    return tip;
  }

  function save(tip: StoredTip) {
    feedActions(db); // seeded from the tips as they were before this change
    const saved = { ...tip, updatedAt: now() };
    tips(db).set(tip.cid, saved);
    (isPublished(saved) ? announceTip : withdrawTip)(db, saved);
    return presentTip(db, saved);
  }

  const change = (userId: Id, cid: string, fields: Partial<StoredTip>) =>
    save({ ...orNotFound(findOwnTip(userId, cid)), ...fields });

  api.get('/v1/member/tips', ({ user }) => listOwnTips(user._id, false).map((tip) => presentTip(db, tip)));

  api.get('/v1/member/deleted-tips', ({ user }) => listOwnTips(user._id, true).map((tip) => presentTip(db, tip)));

  api.put<Tip>('/v1/member/tips/:cid', ({ user, param, body }) => {
    const cid = param('cid');
    const { tipsType, status, notion, clientCreatedAt, _accessingUserGroupIds, _categoryIds } = body;
    const stored = findOwnTip(user._id, cid);
    const isOnline = !needsValidation(db, tipsType) || stored?.validationStatus === 'validated';
    if (!notion?.name) throw new HttpError(400, { message: 'A tip needs a title' });
    const lang = user.locale ?? 'en';
    return save({
      _id: seedId(`tip:${cid}`),
      cid,
      _creatorId: user._id,
      createdAt: now(),
      lang,
      langs: [lang],
      ...stored,
      validationStatus: isOnline ? 'validated' : 'pending',
      ...{ tipsType, status, clientCreatedAt, _accessingUserGroupIds, _categoryIds },
      notion: withServerIds(notion, cid),
    });
  });

  api.put('/v1/member/tips/publish/:cid', ({ user, param }) =>
    change(user._id, param('cid'), { validationStatus: 'validated' }),
  );

  api.put('/v1/member/tips/unpublish/:cid', ({ user, param }) =>
    change(user._id, param('cid'), { validationStatus: 'refused' }),
  );

  api.delete('/v1/member/tips/delete/:cid', ({ user, param }) => change(user._id, param('cid'), { isDeleted: true }));

  api.put<{ tipsIds?: Id[] }>('/v1/member/tips/mass-update/restore-tips', ({ user, body }) =>
    listOwnTips(user._id, true)
      .filter(({ _id }) => body.tipsIds?.includes(_id))
      .map((tip) => save({ ...tip, isDeleted: false })),
  );

  api.get('/v1/member/videos/signed-upload-request', ({ origin, query }) => signUpload(db, origin, query('mimeType')));

  api.get('/v1/member/tips/fetch/tips-creators', ({ query }) => {
    const search = decodeURIComponent(query('search') ?? '');
    return [...users(db).values()].filter(({ userName }) => searchEqual(userName, search)).map(toPublicUser);
  });
}

const needsValidation = (db: Database, tipsType: Tip['tipsType']) =>
  configs(db)
    .get(MEMBER_CONFIG_ID)
    ?.socialLearningConfig?.ugcConfig?.tipsTypeConfig?.some(
      (rule) => rule.tipType === tipsType && rule.requireValidation,
    );

function withServerIds({ quizz, ...notion }: TipNotion, cid: string): TipNotion {
  const questions = quizz?.questions?.map((question, index) => ({
    ...question,
    _id: seedId(`tip-question:${cid}:${index}`),
  }));
  return { ...notion, _id: seedId(`tip-notion:${cid}`), ...(quizz && { quizz: { ...quizz, questions } }) };
}
