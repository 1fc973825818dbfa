import { expectJoinLaws } from '#test/joinLaws';
import type { Random } from '#test/storm/random';
import { isWholeBeside, joinViewings } from './joinViewings';
import type { TipsActive } from './tipsActive';

function makeCopy(random: Random): TipsActive {
  const time = () => random.pick([undefined, 1, 2]);
  const day = random.pick(['2026-03-01', '2026-03-02']);
  return {
    clientId: `begun on ${day}`,
    _tipsId: 'tip',
    version: 1,
    // A server may give dates in a form of its own.
    creationCreationDate: random.pick([day, Date.parse(day) as never]),
    creationStartDate: day,
    answers: ['b', 'a']
      .filter(() => random.chance(0.6))
      .map((_questionId) => ({
        _questionId,
        startTimeStamp: time(),
        endTimeStamp: time(),
        results: [{ type: 'choice-ref', value: random.below(3) }],
      })),
    completion: random.pick([undefined, 100]),
  };
}

test('two copies of a viewing, or two viewings of a tip, become one, whatever the order', () => {
  expectJoinLaws(joinViewings, makeCopy);
});

test('the older viewing goes on, with what was done in the newer one', () => {
  const viewing = { _tipsId: 'tip', version: 1, creationStartDate: '2026-03-01' };
  const seen = { ...viewing, clientId: 'phone', creationCreationDate: '2026-03-01', completion: 100 };
  const blank = { ...viewing, clientId: 'browser', creationCreationDate: '2026-03-02' };
  const answered = { ...blank, answers: [{ _questionId: 'question', endTimeStamp: 1 }] };

  expect([joinViewings(blank, seen), isWholeBeside(seen, blank)]).toEqual([seen, true]);
  expect(joinViewings(answered, seen)).toEqual({ ...seen, answers: answered.answers });
  expect([isWholeBeside(seen, answered), isWholeBeside(answered, seen)]).toEqual([false, false]);
});
