// Tells the platform nothing until it is left, as the courses of many authoring tools do.

const api = window.findApi('API');
api.LMSInitialize('');

const sections = [...document.querySelectorAll('section')];
const boxes = [...document.querySelectorAll('input')];
const button = document.querySelector('button');
const isResumed = api.LMSGetValue('cmi.core.entry') === 'resume';
/**
 * Index of the shown section, from 0. Place and ticks are read back just for an entry of 'resume',
 * which the exit value 'suspend' below asks for.
 */
let place = isResumed ? Number(api.LMSGetValue('cmi.core.lesson_location')) : 0;

const ticked = isResumed ? api.LMSGetValue('cmi.suspend_data').split(' ') : [];
for (const box of boxes) box.checked = ticked.includes(box.name);
show();
// What is ticked before the page listens would be lost.
document.querySelector('main').hidden = false;

button.addEventListener('click', () => {
  place += 1;
  show();
});

window.addEventListener('unload', () => {
  const done = boxes.filter(({ checked }) => checked);
  api.LMSSetValue('cmi.core.lesson_location', String(place));
  api.LMSSetValue('cmi.suspend_data', done.map(({ name }) => name).join(' '));
  // With 2 of 3 boxes ticked, the score is 67 and the status 'incomplete'; 'passed' takes a tick
  // in each box.
  api.LMSSetValue('cmi.core.score.raw', String(Math.round((100 * done.length) / boxes.length)));
  api.LMSSetValue('cmi.core.lesson_status', done.length === boxes.length ? 'passed' : 'incomplete');
  api.LMSSetValue('cmi.core.exit', 'suspend');
  // Has to come last: SCORM 1.2 takes no more values once the session is finished.
  api.LMSFinish('');
});

function show() {
  for (const section of sections) section.hidden = section !== sections[place];
  button.hidden = place === sections.length - 1;
}
