import type { AnnouncerService } from './announcer';

/** Then whoever reads through the page no longer meets what was said. */
const GONE_AFTER_MS = 5000;

const region = document.createElement('div');
region.ariaLive = 'polite';

// What is said is written on the page too, as a rule: whoever searches the page must not find it twice.
const host = document.createElement('div');
host.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
host.attachShadow({ mode: 'closed' }).append(region);
document.body.append(host);

export const announcer = {
  isBuiltIn: true,
  announce(text) {
    const line = document.createElement('p');
    line.textContent = text;
    region.append(line);
    setTimeout(() => line.remove(), GONE_AFTER_MS);
  },
} satisfies AnnouncerService;
