// Plays the sections of a page one after the other, and reports as an authoring tool's package would.

const { SCORM } = pipwerks;
// Has to precede init, because the wrapper chooses the API to connect to by this version.
SCORM.version = document.documentElement.dataset.scorm;
SCORM.init();

const is2004 = SCORM.version === '2004';
const core = is2004 ? 'cmi' : 'cmi.core';
const LOCATION = is2004 ? 'cmi.location' : 'cmi.core.lesson_location';
const PASS_MARK = 50;

const sections = [...document.querySelectorAll('section')];
const notes = document.querySelector('textarea');
/**
 * Index of the shown section. `|| 0` turns a location that is no number into the first section.
 */
let place = Number(SCORM.get(LOCATION)) || 0;

document.querySelector('#learner').textContent = SCORM.get(is2004 ? 'cmi.learner_name' : 'cmi.core.student_name');
notes.value = SCORM.get('cmi.suspend_data');
notes.addEventListener('input', () => SCORM.set('cmi.suspend_data', notes.value));
show();

document.querySelector('form').addEventListener('submit', (event) => {
  event.preventDefault();
  if (place === sections.length - 1) return finish();
  place += 1;
  SCORM.set(LOCATION, String(place));
  // Commits the new place at each step, so that it doesn't depend on the learner reaching the end.
  SCORM.save();
  show();
});

function show() {
  for (const section of sections) section.hidden = section !== sections[place];
  document.querySelector('button').textContent = place === sections.length - 1 ? 'Hand in' : 'Go on';
}

function finish() {
  const count = (selector) => document.querySelectorAll(selector).length;
  // Share of the right answers that were chosen: 2 of 3 give 67, a pass. Wrong choices subtract
  // nothing.
  const score = Math.round((100 * count('[value=right]:checked')) / count('[value=right]'));
  const verdict = score >= PASS_MARK ? 'passed' : 'failed';
  SCORM.set(`${core}.score.min`, '0');
  SCORM.set(`${core}.score.max`, '100');
  SCORM.set(`${core}.score.raw`, String(score));
  if (is2004) {
    // SCORM 2004 scales scores to at most 1, so 67 is sent as 0.67.
    SCORM.set('cmi.score.scaled', String(score / 100));
    SCORM.set('cmi.success_status', verdict);
  }
  // SCORM 2004 reports success and completion apart; 1.2 has one status, which therefore carries
  // the verdict.
  SCORM.status('set', is2004 ? 'completed' : verdict);
  SCORM.quit();
  document.querySelector('form').textContent = `Your score: ${score} %`;
}
