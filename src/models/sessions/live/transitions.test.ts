/*
 * Leads a lesson of five items through the steps of a live session and checks the screen and item
 * that each step reaches. Places are short strings such as "result entry": sessionAt turns one
 * into a session, and placeAfter applies a step and turns the new status back into such a string.
 * The remote's buttons and card index are checked on sessions built the same way.
 */
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonSession } from '../lessonSession';
import { getLiveSequence } from './liveSequence';
import { isPaused, type LiveStatus } from './liveStatus';
import { getRemoteCardIndex, isLiveFinalScreen, isNextButtonActive, isPrevButtonActive } from './remote';
import {
  applyStatusChange,
  getFirstStep,
  getNextStep,
  getPreviousStep,
  type StatusChange,
  showing,
} from './transitions';

/** In order: entry, the chapter's own page, survey, last, outro. */
const lesson: Lesson = {
  _id: 'lesson',
  chapters: [
    {
      _id: 'page',
      type: 'standard',
      entryQuizz: { _id: 'a', questions: [{ _id: 'entry' }] },
      quizz: { _id: 'b', questions: [{ _id: 'survey', survey: true }, { _id: 'last' }] },
    },
    { _id: 'outro', type: 'standard' },
  ],
};

/**
 * Without `playAllContents` the two pages drop out, which leaves entry, survey and last at the
 * indexes 0 to 2.
 */
const QUESTIONS_ONLY = { liveOptions: {} };
const SIGNED = { isSignedSession: true };
/**
 * A presenter has already signed, so the signature screens are no longer due after the last item.
 */
const COUNTERSIGNED = { ...SIGNED, presentersSignatures: [{ _userId: 'presenter', signatureBase64: 'ink' }] };

/** From "status item", such as "result entry". */
function sessionAt(place: string, fields: Partial<LessonSession> = {}): LessonSession {
  const [status, id] = place.split(' ');
  const isPage = id === 'page' || id === 'outro';
  const statusData = {
    ...showing(status as LiveStatus),
    _currentChapterId: id && (id === 'outro' ? id : 'page'),
    [isPage ? '_currentContentPageId' : '_currentQuestionId']: id,
  };
  // An empty place leaves out the status data altogether, as in a session that nobody has started.
  return { _id: 'session', liveOptions: { playAllContents: true }, ...(place && { statusData }), ...fields };
}

function placeAfter(step: (lesson: Lesson, session: LessonSession) => StatusChange, session: LessonSession) {
  const status = applyStatusChange(session, step(lesson, session), new Date());
  // A step must move presenter and participants together.
  expect(status.clientScreen).toBe(status.presenterScreen);
  // Ids that are null or missing are dropped, so the string holds the status and the one current
  // item.
  return [status.presenterScreen, status._currentQuestionId, status._currentContentPageId].filter(Boolean).join(' ');
}

test('a chapter is played as entry quiz, pages, end quiz; the pages only where the session says so', () => {
  const ids = (session: LessonSession) =>
    getLiveSequence(session, lesson).map((item) => item.questionId ?? item.contentPageId);
  expect(ids(sessionAt(''))).toEqual(['entry', 'page', 'survey', 'last', 'outro']);
  expect(ids(sessionAt('', QUESTIONS_ONLY))).toEqual(['entry', 'survey', 'last']);
});

test('starting goes to the first item, wherever the session was put on hold', () => {
  // The session still points at the last item, from which the next step would finish it. The first
  // step ignores that and opens index 0.
  expect(placeAfter(getFirstStep, sessionAt('wait outro'))).toBe('question entry');
});

// An item that is not in the sequence has the index -1, so "ranking deleted" goes on with index 0,
// the entry question. After "result entry" the ranking is skipped where a survey comes next, but
// shown where the page does. A finished session stays where it is.
test.each([
  ['', 'question entry', {}],
  ['question entry', 'result entry', {}],
  ['result entry', 'ranking entry', {}],
  ['result entry', 'question survey', QUESTIONS_ONLY],
  ['ranking entry', 'content-page page', {}],
  ['content-page page', 'question survey', {}],
  ['ranking deleted', 'question entry', {}],
  ['ranking last', 'finished last', QUESTIONS_ONLY],
  ['content-page outro', 'signature outro', SIGNED],
  ['content-page outro', 'finished outro', COUNTERSIGNED],
  ['signature outro', 'signature-validation outro', SIGNED],
  ['signature-validation outro', 'finished outro', SIGNED],
  ['wait outro', 'finished outro', {}],
  ['finished outro', 'finished outro', {}],
])('next leads from "%s" to "%s" with %j', (from, to, fields) => {
  expect(placeAfter(getNextStep, sessionAt(from, fields))).toBe(to);
});

// Going back to an earlier question lands on its ranking, so "question last" leads to "ranking
// survey". With questions only, the finished session returns to "last", because its own current
// item, the outro, is not part of that sequence. Waiting has nothing before it and stays.
test.each([
  ['question last', 'ranking survey', {}],
  ['question survey', 'content-page page', {}],
  ['content-page page', 'ranking entry', {}],
  ['ranking last', 'result last', {}],
  ['result last', 'question last', {}],
  ['signature outro', 'content-page outro', {}],
  ['finished outro', 'ranking last', QUESTIONS_ONLY],
  ['signature-validation outro', 'signature outro', {}],
  ['wait last', 'wait last', {}],
])('previous leads from "%s" to "%s" with %j', (from, to, fields) => {
  expect(placeAfter(getPreviousStep, sessionAt(from, fields))).toBe(to);
});

test('a pause lasts through steps, but not past the end', () => {
  const paused = { _id: 'session', statusData: { ...showing('question'), paused: true } };
  expect(applyStatusChange(paused, showing('result'), new Date()).paused).toBe(true);
  expect(applyStatusChange(paused, showing('finished'), new Date()).paused).toBe(false);
  // Here the flag is set in the data itself, without applyStatusChange to clear it, and must still
  // be ignored.
  expect(isPaused({ _id: 'session', statusData: { ...showing('finished'), paused: true } })).toBe(false);
});

// The five items hold the cards 0 to 4, and the signatures 5 and 6. The ranking of "last" offers
// to quit with questions only, as nothing follows it there; signatures to come, or the outro, keep
// both buttons instead.
test.each([
  ['', {}, '', -1],
  ['question entry', {}, 'next', 0],
  ['result entry', {}, 'previous next', 0],
  ['ranking last', {}, 'previous next', 3],
  ['ranking last', QUESTIONS_ONLY, 'quit', 2],
  ['ranking last', { ...QUESTIONS_ONLY, ...SIGNED }, 'previous next', 2],
  ['signature outro', SIGNED, 'previous next', 5],
  ['signature-validation outro', SIGNED, 'previous', 6],
  ['signature-validation outro', COUNTERSIGNED, 'previous next', 6],
  ['finished outro', SIGNED, 'quit', 4],
])('at "%s" with %j the remote offers "%s", on card %i', (place, fields, offered, card) => {
  const live = { liveSession: sessionAt(place, fields), lesson };
  const buttons = [
    isPrevButtonActive(live) && 'previous',
    isNextButtonActive(live) && 'next',
    isLiveFinalScreen(live) && 'quit',
  ];
  expect(buttons.filter(Boolean).join(' ')).toBe(offered);
  expect(getRemoteCardIndex(live.liveSession, lesson)).toBe(card);
});
