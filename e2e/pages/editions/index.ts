import '#/platform/input/GestureRoot';
import { registerRootComponent } from 'expo';
import { hostPage } from '#/platform/browser/hostPage';
import { buildMainAppComponent } from '#/shell/boot/buildMainAppComponent';
import { EDITIONS, type EditionName } from './editions';

// The app as other editions than this one: "?edition=…" chooses, for as long as the tab lives.
const asked = new URLSearchParams(window.location.search).get('edition');
if (asked && asked in EDITIONS) sessionStorage.setItem('edition', asked);
const name = (sessionStorage.getItem('edition') ?? 'halden') as EditionName;

registerRootComponent(buildMainAppComponent({ ...EDITIONS[name], ...hostPage.takeHostParams() }));
