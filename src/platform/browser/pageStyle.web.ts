import type { PageStyleService } from './pageStyle';

// What a browser decides by itself, and the components' own styles can't reach. Those win over the first rule.
//
// Where the system replaces all colours (Windows' contrast themes), drawings keep theirs and vanish on the background,
// and whatever is chosen by its colour looks like the rest.
const style = document.createElement('style');
style.textContent = `
:where(input:focus-visible, textarea:focus-visible) { outline: 2px solid var(--main-color, currentColor) }
[data-slides-away]:has(:focus-visible) { transform: none !important }
@media (forced-colors: active) {
  [data-line-icon] :is(svg, svg *)[stroke]:not([stroke=none]) { stroke: CanvasText }
  [data-line-icon] :is(svg, svg *)[fill]:not([fill=none]) { fill: CanvasText }
  [data-line-icon=empty] :is(svg, svg *)[fill]:not([fill=none]) { fill: Canvas }
  [data-filled], [data-backdrop] + * { border: 1px solid ButtonBorder !important }
  :is(input, textarea) { outline: 1px solid ButtonBorder !important; outline-offset: -1px !important }
  :is(input, textarea):focus-visible { outline: 3px solid Highlight !important }
  :is([role=progressbar], [role=timer]), :is([role=progressbar], [role=timer]) * { forced-color-adjust: none }
  :is([aria-pressed=true], [aria-checked=true], [aria-selected=true]) { outline: 3px solid Highlight !important }
  :is([aria-pressed=true], [aria-checked=true], [aria-selected=true]):focus-visible { outline: 8px double Highlight !important }
}`;
document.head.append(style);

export const pageStyle = {
  setMainColor: (color) => document.documentElement.style.setProperty('--main-color', color),
  setLanguage: (code) => {
    document.documentElement.lang = code;
  },
} satisfies PageStyleService;
