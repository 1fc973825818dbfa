import type { ScormScore } from '#/models/progress/lessonActive';
import { toScriptValue } from '#/platform/web-view/pageText';

export type InitialData = {
  readonly success_status?: string;
  readonly completion_status?: string;
  /** The learner's name. */
  readonly alias?: string;
  readonly student_id?: string;
  readonly suspend_data?: string;
  readonly locale?: string;
  readonly lesson_location?: string;
  readonly score?: ScormScore;
  /** From 0 to 1. */
  readonly progression?: number;
};

export const DRIVER_CALL = 'SCORM_DRIVER_CALL';

/**
 * A script element that offers a package the run-time API of SCORM 1.2 and 2004. It starts from what was stored when
 * the page was made, and lasts as long as that page: what one page of the package sets, the next one reads. Writes and
 * terminations are posted to the app by `postToApp`, which the page must define.
 */
export const generateApiAsJavascript = (data: InitialData) => `<script>
(function () {
  var table = ${toScriptValue(toTable(data))};

  function post(call) {
    call.type = ${toScriptValue(DRIVER_CALL)};
    window.postMessage(JSON.stringify(call), '*');
    postToApp(call);
    return 'true';
  }
  function read(name) {
    if (!Object.prototype.hasOwnProperty.call(table, name)) return /\\._count$/.test(name) ? '0' : '';
    return typeof table[name] === 'string' ? table[name] : JSON.stringify(table[name]);
  }
  function write(name, value) {
    table[name] = String(value);
    var item = /^(.+)\\.(\\d+)\\./.exec(name);
    if (item) table[item[1] + '._count'] = String(Math.max(read(item[1] + '._count'), Number(item[2]) + 1));
    return post({ method: 'SetValue', action: name, value: value });
  }
  function terminate() { return post({ method: 'Terminate' }); }
  function agree() { return 'true'; }
  function noError() { return '0'; }

  window.API = {
    LMSInitialize: agree,
    LMSFinish: terminate,
    LMSGetValue: read,
    LMSSetValue: write,
    LMSCommit: agree,
    LMSGetLastError: noError,
    LMSGetErrorString: agree,
    LMSGetDiagnostic: agree,
    LMSTerminate: function () { terminate(); }
  };
  window.API_1484_11 = {
    Initialize: agree,
    Terminate: terminate,
    GetValue: read,
    SetValue: write,
    Commit: agree,
    GetLastError: noError,
    GetErrorString: agree,
    GetDiagnostic: agree,
    LMSFinish: terminate,
    version: '1.0'
  };
})();
</script>`;

/** What is undefined here reads as an empty text. */
function toTable({ score, ...data }: InitialData) {
  const entry = data.suspend_data || data.lesson_location ? 'resume' : 'ab-initio';
  return {
    'cmi.core.entry': entry,
    'cmi.entry': entry,
    'cmi.core.student_name': data.alias,
    'cmi.learner_name': data.alias,
    'cmi.core.student_id': data.student_id,
    'cmi.learner_id': data.student_id,
    'cmi.learner_preference._children': 'language',
    'cmi.learner_preference.language': data.locale,
    'cmi.core.lesson_location': data.lesson_location ?? undefined,
    'cmi.location': data.lesson_location ?? undefined,
    // A package that finds no status begins anew, and would take back that it has been passed.
    'cmi.core.lesson_status': data.completion_status || 'not attempted',
    'cmi.completion_status': data.completion_status || 'unknown',
    'cmi.core.completion_status': data.completion_status || undefined,
    'cmi.success_status': data.success_status || undefined,
    'cmi.core.success_status': data.success_status || undefined,
    'cmi.progress_measure': data.progression,
    'cmi.score.scaled': score?.scaled ?? undefined,
    ...toScoreTable('cmi.score', score),
    ...toScoreTable('cmi.core.score', score),
    'cmi.suspend_data': data.suspend_data ?? undefined,
    'cmi.core.suspend_data': data.suspend_data ?? undefined,
  };
}

const toScoreTable = (name: string, score: ScormScore | undefined) => ({
  [`${name}.raw`]: score?.raw ?? '0',
  [`${name}.min`]: score?.min ?? undefined,
  [`${name}.max`]: score?.max ?? undefined,
});
