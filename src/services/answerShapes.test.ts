import { isMemberConfig } from '#/models/design/configShapes';
import { admit, type Shape } from '#/models/helpers/shapes';
import { isLessonActive } from './active-lessons/requests';
import { isSession } from './lesson-sessions/requests';

const [open, odd] = [{ tipType: 'video' }, { tipType: 'question', _restrictedUserGroupIds: 'all' }];

test.each<[string, Shape, object, object]>([
  ['a home that is a text', isMemberConfig, { design: { name: 'A', homeConfig: 'all' } }, { design: { name: 'A' } }],
  [
    'a widget that is a text',
    isMemberConfig,
    { design: { homeConfig: { tips: { active: true }, tracks: 'yes' } } },
    { design: { homeConfig: { tips: { active: true } } } },
  ],
  [
    'a rule of publishing for unreadable groups',
    isMemberConfig,
    { socialLearningConfig: { ugcConfig: { tipsTypeConfig: [open, odd] } } },
    { socialLearningConfig: { ugcConfig: { tipsTypeConfig: [open] } } },
  ],
  [
    'a feed for unreadable groups',
    isMemberConfig,
    { socialLearningConfig: { feedConfig: { mainFeedEnabled: true, _restrictedAccessUserGroupIds: 'all' } } },
    { socialLearningConfig: {} },
  ],
  [
    'texts in the place of lists in an attempt',
    isLessonActive,
    { answers: [{ _questionId: 'q', results: '1' }], viewedContent: 'all', achieved: '100' },
    { answers: [{ _questionId: 'q' }], achieved: 100 },
  ],
  [
    'decisions that are a text',
    isSession,
    { registrations: [{ _userId: 'u', validations: { managers: 'all' } }] },
    { registrations: [{ _userId: 'u', validations: {} }] },
  ],
])('%s: it alone is left out', (_, shape, answer, kept) => {
  const ids = { _id: 'id', _lessonId: 'lesson' };
  expect(admit(shape, { ...ids, ...answer })?.value).toEqual({ ...ids, ...kept });
});
