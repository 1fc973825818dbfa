/*
 * Gathers the hand-written lessons under their keys and builds them for a given database. A lesson
 * file supplies content and an author key; this step adds what depends on the database or on the
 * lesson's key, then leaves the rest to `buildLesson`. The lessons come out in the order in which
 * `WRITTEN` lists them.
 */
import type { Lessons } from '#/models/lessons/lesson';
import type { Database } from '../../kit/database';
import { authorOf } from '../authors';
import { picture } from '../pictures';
import { buildLesson } from './builders';
import { adviser } from './lessons/adviser';
import { complaints } from './lessons/complaints';
import { counter } from './lessons/counter';
import { ladders, parcels, recycling, shopDay } from './lessons/courses';
import { discounts } from './lessons/discounts';
import { duel } from './lessons/duel';
import { fire } from './lessons/fire';
import { firstMonth } from './lessons/firstMonth';
import { helpDesk } from './lessons/helpDesk';
import { coaching, firstAid, springRange } from './lessons/inSessions';
import { lifting } from './lessons/lifting';
import { light } from './lessons/light';
import { listening } from './lessons/listening';
import { passwords } from './lessons/passwords';
import { phishing } from './lessons/phishing';
import { repair } from './lessons/repair';
import { repairs } from './lessons/repairs';
import { welcome } from './lessons/welcome';
import { workshop } from './lessons/workshop';
import { writing } from './lessons/writing';

/** By key, which gives a lesson its id and names its cover. */
const WRITTEN = {
  welcome,
  listening,
  complaints,
  phishing,
  writing,
  helpDesk,
  discounts,
  light,
  passwords,
  lifting,
  fire,
  workshop,
  repair,
  firstMonth,
  counter,
  adviser,
  repairs,
  ladders,
  parcels,
  shopDay,
  recycling,
  firstAid,
  coaching,
  springRange,
  duel,
};

/**
 * The spread comes first so that the looked-up author replaces the key. For `workshop`, the cover
 * is `picture('lessons/workshop')`. Feed entries and conversations find lessons with `lessonIdOf`
 * and the same keys, so renaming one here means renaming it there.
 */
export const writeLessons = (db: Database): Lessons =>
  Object.entries(WRITTEN).map(([key, lesson]) =>
    buildLesson(key, { ...lesson, author: authorOf(db, lesson.author), images: picture(`lessons/${key}`) }),
  );
