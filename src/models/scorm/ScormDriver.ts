import type { Notion } from '#/models/chapters/chapter';
import type { KeyPath } from '#/models/helpers/keyPaths';
import { getSafeNumber } from '#/models/helpers/numbers';
import type { LessonActive } from '#/models/progress/lessonActive';
import { updateScormContent } from '#/models/progress/trackings';

/** The elements of the data model: the name in SCORM 2004, then the one in SCORM 1.2. */
export const SCORM_ELEMENTS = {
  learnerIdElement: ['cmi.learner_id', 'cmi.core.student_id'],
  entryElement: ['cmi.entry', 'cmi.core.entry'],
  exitElement: ['cmi.exit', 'cmi.core.exit'],
  progressionElement: ['cmi.progress_measure'],
  successElement: ['cmi.success_status', 'cmi.core.lesson_status'],
  completionElement: ['cmi.completion_status', 'cmi.core.lesson_status'],
  scoreRawElement: ['cmi.score.raw', 'cmi.core.score.raw'],
  scoreMinElement: ['cmi.score.min', 'cmi.core.score.min'],
  scoreMaxElement: ['cmi.score.max', 'cmi.core.score.max'],
  scoreScaledElement: ['cmi.score.scaled', 'cmi.core.score.raw'],
  sessionTime: ['cmi.session_time', 'cmi.core.session_time'],
  languageElement: ['cmi.learner_preference.language', 'cmi.student_preference.language'],
  audioLevelElement: ['cmi.learner_preference.audio_level', 'cmi.student_preference.audio'],
  deliverySpeedElement: ['cmi.learner_preference.delivery_speed', 'cmi.student_preference.speed'],
  audioCaptioningElement: ['cmi.learner_preference.audio_captioning', 'cmi.student_preference.text'],
  completionThresholdElement: ['cmi.completion_threshold'],
  launchDataElement: ['cmi.launch_data'],
  maxTimeAllowedElement: ['cmi.max_time_allowed', 'cmi.student_data.max_time_allowed'],
  scaledPassingScoreElement: ['cmi.scaled_passing_score', 'cmi.student_data.mastery_score'],
  timeLimitActionElement: ['cmi.time_limit_action', 'cmi.student_data.time_limit_action'],
  locationElement: ['cmi.location', 'cmi.core.lesson_location'],
  creditElement: ['cmi.credit', 'cmi.core.credit'],
  modeElement: ['cmi.mode', 'cmi.core.lesson_mode'],
  suspendDataElement: ['cmi.suspend_data'],
  totalTimeElement: ['cmi.total_time', 'cmi.core.total_time'],
} satisfies Record<string, readonly string[]>;

/** Turns what a package writes into the learner's tracking of its page. */
export const ScormDriver = () => ({ saveDataValue, terminate() {} });

/** The record itself for an element that is not kept. Values stay the texts that the package gave. */
function saveDataValue(record: LessonActive, page: Notion, element: string | undefined, value: unknown) {
  const kept = element && SCORM_ELEMENTS.progressionElement.includes(element) ? getSafeNumber(value) : value;
  return getPaths(element ?? '').reduce((next, path) => updateScormContent(next, page, path, kept), record);
}

function getPaths(element: string): readonly KeyPath[] {
  if (/cmi\.(core\.)?interactions/.test(element)) return [['interactions']];
  const first = FIELDS.find(([name]) => SCORM_ELEMENTS[name].includes(element));
  const paths = first ? [first[1]] : [];
  return SCORM_ELEMENTS.scoreRawElement.includes(element) ? [...paths, ['score', 'raw']] : paths;
}

/** The first that names an element takes it: the status of SCORM 1.2 is a completion, and its raw score a scaled one. */
const FIELDS: readonly (readonly [keyof typeof SCORM_ELEMENTS, KeyPath])[] = [
  ['scoreScaledElement', ['score', 'scaled']],
  ['progressionElement', ['progression']],
  ['completionElement', ['completion']],
  ['successElement', ['success']],
  ['suspendDataElement', ['suspend_data']],
  ['sessionTime', ['session_time']],
  ['scoreMinElement', ['score', 'min']],
  ['scoreMaxElement', ['score', 'max']],
  ['locationElement', ['lesson_location']],
];
