import { chromium } from '@playwright/test';
import { launchOptions } from '../e2e/support/chromium';
import type { Figure } from './figure';
import { measureDiscussions, measureFeed } from './measureFeed';
import { measureHome } from './measureHome';
import { measureLesson } from './measureLesson';
import { measureLive } from './measureLive';
import { measurePages } from './measurePages';
import { measureQuestions } from './measureQuestions';
import { measureReload } from './measureReload';
import { measureStart } from './measureStart';
import { measureStore } from './measureStore';
import { measureTeam } from './measureTeam';
import { measureTexts } from './measureTexts';
import { measureVideoEditor } from './measureVideoEditor';
import { measureWaits } from './measureWaits';

const GROUPS = {
  start: measureStart,
  texts: measureTexts,
  store: measureStore,
  lesson: measureLesson,
  home: measureHome,
  discussions: measureDiscussions,
  feed: measureFeed,
  team: measureTeam,
  questions: measureQuestions,
  pages: measurePages,
  live: measureLive,
  waits: measureWaits,
  reload: measureReload,
  editor: measureVideoEditor,
};

const isWithinGoal = ({ value, goal }: Figure) => value <= goal;

function describe(figure: Figure) {
  const { name, value, unit, goal, detail } = figure;
  const line = `${isWithinGoal(figure) ? 'ok  ' : 'OVER'} ${name}: ${value.toFixed(2)} ${unit} (goal ${goal} ${unit})`;
  return detail ? `${line}; ${detail}` : line;
}

async function main(wanted: readonly string[]) {
  const browser = await chromium.launch(launchOptions);
  const figures: Figure[] = [];
  for (const [group, measure] of Object.entries(GROUPS)) {
    if (wanted.length > 0 && !wanted.includes(group)) continue;
    for (const figure of await measure(browser)) {
      figures.push(figure);
      console.log(describe(figure));
    }
  }
  await browser.close();
  console.log(`${figures.filter(isWithinGoal).length} of ${figures.length} figures within their goal`);
}

main(process.argv.slice(2));
