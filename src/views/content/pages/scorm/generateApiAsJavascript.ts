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
};

export const DRIVER_CALL = 'SCORM_DRIVER_CALL';

/**
 * A script element that offers a package the run-time API of SCORM 1.2 and 2004. Writes and terminations are posted
 * to the app. Reads are answered from what was stored when the page was made: a write is not read back.
 */
export const generateApiAsJavascript = (data: InitialData) => `<script>
(function () {
  var table = ${toScriptValue(toTable(data))};

  function post(call) {
    call.type = ${toScriptValue(DRIVER_CALL)};
    var text = JSON.stringify(call);
    window.postMessage(text, '*');
    if (window.parent !== window) window.parent.postMessage(text, '*');
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
    return 'true';
  }
  function read(name) {
    if (!Object.prototype.hasOwnProperty.call(table, name)) return '';
    return typeof table[name] === 'string' ? table[name] : JSON.stringify(table[name]);
  }
  function write(name, value) { return post({ method: 'SetValue', action: name, value: value }); }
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
const toTable = (data: InitialData) => ({
  'cmi.core.entry': 'ab-initio',
  'cmi.entry': data.suspend_data ? 'resume' : 'ab-initio',
  'cmi.core.student_name': data.alias,
  'cmi.learner_name': data.alias,
  'cmi.core.student_id': data.student_id,
  'cmi.learner_id': data.student_id,
  'cmi.learner_preference._children': 'language',
  'cmi.learner_preference.language': data.locale,
  'cmi.core.lesson_location': data.lesson_location ?? undefined,
  'cmi.location': data.lesson_location ?? undefined,
  'cmi.completion_status': data.completion_status || 'unknown',
  'cmi.core.completion_status': data.completion_status || undefined,
  'cmi.success_status': data.success_status || undefined,
  'cmi.core.success_status': data.success_status || undefined,
  'cmi.score.raw': '0',
  'cmi.core.score.raw': '0',
  'cmi.suspend_data': data.suspend_data ?? undefined,
  'cmi.core.suspend_data': data.suspend_data ?? undefined,
});
