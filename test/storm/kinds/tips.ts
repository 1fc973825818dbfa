import { getCurrentEditedTip, getLocalTips } from '#/models/tips/editing/editList';
import { MOODS } from '#/models/tips/moods/moods';
import { createNewTip, createTipIconList } from '#/models/tips/tipFactories';
import { deleteMultipleLocalTips, updateLocalTip } from '#/services/tips/editing/localActions';
import { addTipsMetricsAction } from '#/services/tips/moods/actions';
import { answerTipsQuestion } from '#/services/tips/viewings/actions';
import { readUpload } from '#dev-server/kit/storage';
import { tipMoods, tips, tipViewings } from '#dev-server/seed/tips';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import { disk } from '#test/platform/fileSystem';
import { inStepOrder, type Kind, pickSubject } from '../kind';
import { TIPS, WITHDRAWN } from '../world';

const TITLE = 'Written in a storm';
const REGRETTED = 'Regretted at once';

const coverOf = (firstWord: string) => `/documents/${firstWord}.jpg`;

export const ownTips: Kind = {
  make({ dispatch, getState, ledger, random, word, isDoomed }) {
    const earlier = getCurrentEditedTip(getState(), random.pickRecent([...ledger.of(ownTips).keys()]));
    if (earlier && !isDoomed && random.chance(0.7)) {
      const notion = { ...earlier.notion, content: `${earlier.notion?.content} ${word}` };
      dispatch(updateLocalTip({ ...earlier, notion, _canBePublished: true }));
      return ledger.append(ownTips, earlier.cid, word, ledger.of(ownTips).get(earlier.cid)!.isRefused);
    }
    const name = isDoomed ? WITHDRAWN.lesson._id : TITLE;
    const icons = createTipIconList({ localUrl: coverOf(word) });
    const tip = createNewTip({ tipsType: 'information', notion: { name, content: word, icons } });
    disk.add(coverOf(word));
    dispatch(updateLocalTip({ ...tip, _canBePublished: true }));
    ledger.append(ownTips, tip.cid, word, isDoomed);
  },
  onServer: (db) =>
    [...tips(db).values()]
      .filter(({ notion }) => notion?.name === TITLE)
      .map(({ cid, notion }) => {
        const [first = '', ...words] = notion?.content?.split(' ') ?? [];
        const cover = readUpload(db, notion?.icons?.[0]?.url);
        return [cid, [cover?.toString() === coverOf(first) ? first : `${first} without its cover`, ...words]];
      }),
  inOutbox: (state) => Object.keys(state.memberTips.tempTips),
};

/** Tips that are deleted before their publication is confirmed. */
export const deletions: Kind = {
  make({ dispatch, getState, ledger, word, isDoomed }) {
    const waiting = Object.values(getLocalTips(getState())).find(({ notion }) => notion?.name === REGRETTED);
    if (waiting && !isDoomed) {
      dispatch(deleteMultipleLocalTips([waiting.cid]));
      return ledger.note(deletions, waiting.cid, 'gone', false);
    }
    const tip = createNewTip({ tipsType: 'information', notion: { name: REGRETTED, content: word } });
    const cid = isDoomed ? `${WITHDRAWN.lesson._id}-${word}` : tip.cid;
    dispatch(updateLocalTip({ ...tip, cid, _canBePublished: true }));
    if (!isDoomed) return;
    dispatch(deleteMultipleLocalTips([cid]));
    ledger.note(deletions, cid, 'gone', true);
  },
  onServer(db, keys) {
    const isGone = (cid: string) => tips(db).get(cid)?.isDeleted ?? !cid.startsWith(WITHDRAWN.lesson._id);
    return keys.filter(isGone).map((key) => [key, 'gone']);
  },
  inOutbox: (state) => Object.keys(state.memberTips.tipsToDelete),
};

export const viewings: Kind = {
  make(scene) {
    const { dispatch, ledger, word, isDoomed } = scene;
    const { _id } = isDoomed ? WITHDRAWN.tip : pickSubject(scene, TIPS);
    dispatch(answerTipsQuestion(_id, word, [{ type: 'choice-ref', value: 1 }]));
    if (isDoomed) ledger.note(viewings, _id, undefined, false);
    else ledger.append(viewings, _id, word, false);
  },
  /** The oldest viewing of a tip is the one that goes on. */
  onServer(db) {
    const byAge = [...tipViewings(db).values()].sort((a, b) =>
      a.creationCreationDate.localeCompare(b.creationCreationDate),
    );
    return TIPS.flatMap(({ _id }) => {
      const answers = byAge.find(({ _tipsId }) => _tipsId === _id)?.answers;
      return answers ? [[_id, inStepOrder(answers.map(({ _questionId }) => _questionId))]] : [];
    });
  },
  inOutbox: (state) => Object.keys(state.tipsActive.tipsActive),
};

export const moods: Kind = {
  make(scene) {
    const { dispatch, ledger, random, isDoomed } = scene;
    const { _id, cid } = isDoomed ? WITHDRAWN.tip : pickSubject(scene, TIPS);
    const moodType = random.pick(Object.values(MOODS));
    const isTakenBack = ledger.of(moods).get(_id)?.form === moodType;
    const type = isTakenBack ? 'REMOVE_MOOD' : 'ADD_MOOD';
    dispatch(addTipsMetricsAction({ type, moodType, tipsId: _id, tipsCid: cid }));
    ledger.note(moods, _id, isTakenBack || isDoomed ? undefined : moodType, false);
  },
  onServer: (db) =>
    TIPS.map(({ _id }) => [_id, tipMoods(db).get(_id)?.get(DEMO_USER_ID)] as const).filter(([, mood]) => mood),
  inOutbox: (state) => Object.keys(state.tipsMetrics.actions),
};
