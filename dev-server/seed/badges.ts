/*
 * Seeds the badge rules and the badges users have already won from one table of kinds. A seeded
 * user holds a badge when their points reach its threshold, whatever its description asks for.
 * With 900 points, that makes four badges: those at 100, 500, 600 and 800. Rules and won badges
 * meet through an id derived from the kind.
 */
import type { BadgeRule, WonBadge } from '#/models/badges/badgeRule';
import type { Id } from '#/models/types';
import { byId, type Database, table } from '../kit/database';
import { seedId } from '../kit/ids';
import { daysAgo } from '../kit/time';
import { DEMO_USER_ID, SEEDED_USER_IDS, users } from './users';

/** By kind: name, description, the mark on the medal, its colour, and the points from which a seeded user has it. */
const BADGES = {
  lessonFinishedCount: ['First step', 'Finish your first lesson.', '1', '#2f9e6e', 100],
  certifCapsule: ['Phishing spotter', 'Succeed in the lesson on phishing.', '✓', '#1e3145', 600],
  lessonFinishedCount5: ['Curious mind', 'Finish five lessons.', '5', '#3b7dd8', 800],
  pointsWon1000: ['Point collector', 'Earn 1,000 points.', '1k', '#d9930d', 1000],
  regularityWeek: ['Creature of habit', 'Learn on every day of a week.', '7', '#8657c9', 500],
  battleWonStreak3: ['Hat trick', 'Win three battles in a row.', '3', '#d6455d', 2500],
  memoryMaster: ['Long memory', 'Get through a drill without a mistake.', '∞', '#158f9c', 3000],
} as const;

type Kind = keyof typeof BADGES;

const KINDS = Object.keys(BADGES) as Kind[];

/**
 * Both tables take the id from here, so a won badge's _badgeId matches the _id of its rule.
 */
const badgeRuleIdOf = (kind: Kind) => seedId(`badge-rule:${kind}`);

export const badgeRules = table(() => byId(KINDS.map(seedRule)));

/** The demo learner has not yet seen their certificate. */
export const wonBadges = table((db) =>
  byId<WonBadge & { readonly _userId: Id }>(
    SEEDED_USER_IDS.flatMap((_userId) =>
      KINDS.filter((kind) => (users(db).get(_userId)?.points ?? 0) >= BADGES[kind][4]).map((kind) => ({
        _id: seedId(`badge:${kind}:${_userId}`),
        _badgeId: badgeRuleIdOf(kind),
        _userId,
        type: typeOf(kind),
        ruleType: kind,
        acknowledged: _userId !== DEMO_USER_ID || kind !== 'certifCapsule',
      })),
    ),
  ),
);

/**
 * Returns acknowledged badges as well as unseen ones.
 */
export const badgesOf = (db: Database, userId: Id) =>
  [...wonBadges(db).values()].filter(({ _userId }) => _userId === userId);

function seedRule(kind: Kind): BadgeRule {
  const [name, description, mark, colour] = BADGES[kind];
  return {
    _id: badgeRuleIdOf(kind),
    type: typeOf(kind),
    ruleType: kind,
    name,
    description,
    svgIcon: drawMedal(mark, colour),
    svgIconHidden: drawMedal(mark, '#c5cbd3'),
    lastDate: daysAgo(200),
  };
}

/**
 * Rules and won badges both ask here, so their types agree.
 */
const typeOf = (kind: Kind) => (kind === 'certifCapsule' ? 'certification' : 'standard');

/**
 * The mark and colour go into the markup unescaped, so a mark with & or < would break the drawing.
 */
const drawMedal = (mark: string, colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96">
  <path d="M32 60v32l16-9 16 9V60z" fill="${colour}" opacity=".55"/>
  <circle cx="48" cy="40" r="34" fill="${colour}"/>
  <circle cx="48" cy="40" r="27" fill="none" stroke="#fff" stroke-width="2" opacity=".7"/>
  <text x="48" y="50" font-family="sans-serif" font-size="28" font-weight="700" text-anchor="middle" fill="#fff">${mark}</text>
</svg>`;
