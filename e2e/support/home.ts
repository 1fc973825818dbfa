/*
 * Finds controls by their role, changes the seeded design and opens pages already signed in.
 * `openAs` appends `?token=` itself, so the path it is given must not have a query.
 */
import type { Page } from '@playwright/test';
import type { Design } from '#/models/design/design';
import { issueToken } from '#dev-server/kit/tokens';
import { configs } from '#dev-server/seed/config';
import { MEMBER_CONFIG_ID } from '#dev-server/seed/organisation';
import { DEMO_USER_ID } from '#dev-server/seed/users';
import type { DevServer } from '#dev-server/startDevServer';
import { expect } from './test';

/**
 * A string matches any part of the name, in either case: 'Start' also finds 'Restart'. The
 * `button` of the lesson helpers wants the whole name.
 */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Merges one level deep: a nested object in `changes` replaces the old one entirely.
 */
export const redesign = ({ db }: DevServer, changes: Partial<Design>) =>
  Object.assign(configs(db).get(MEMBER_CONFIG_ID)!.design!, changes);

/** Opens a page of the app by a link that signs the learner in. */
export const openAs = (page: Page, { db }: DevServer, path: string, userId = DEMO_USER_ID) =>
  page.goto(`${path}?token=${issueToken(db, userId)}`);

export const expectStartPageOf = (page: Page, lessonId: string) =>
  expect(page).toHaveURL(({ searchParams }) => searchParams.get('lessonId') === lessonId);
