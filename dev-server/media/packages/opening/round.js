// Each page of the round is a document of its own, and adds to what the ones before it have saved.

const api = window.findApi('API_1484_11');
const BOXES = 6;

api.SetValue('cmi.location', location.pathname.split('/').pop());
for (const box of document.querySelectorAll('input')) {
  box.checked = getTicked().includes(box.name);
  box.addEventListener('change', () => tick(box));
}
document.querySelector('button')?.addEventListener('click', openShop);
// What is ticked before the page listens would be lost.
document.querySelector('main').hidden = false;

function getTicked() {
  return api.GetValue('cmi.suspend_data').split(' ').filter(Boolean);
}

function tick({ name, checked }) {
  const others = getTicked().filter((other) => other !== name);
  api.SetValue('cmi.suspend_data', [...others, ...(checked ? [name] : [])].join(' '));
}

function openShop() {
  const share = getTicked().length / BOXES;
  api.SetValue('cmi.score.scaled', String(share));
  api.SetValue('cmi.success_status', share === 1 ? 'passed' : 'failed');
  api.SetValue('cmi.completion_status', 'completed');
  api.Terminate('');
}
