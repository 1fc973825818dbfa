/*
 * Reads the back office's stored menu and adjusts lists of its entries to the options an
 * organisation has. Entries are matched by name alone. The functions return lists and leave the
 * given ones as they were, so the caller has to keep the result.
 */
import type { DesignMenuItem } from '#/models/design/design';
import { toList } from '#/models/helpers/collections';
import { memo } from '#/models/helpers/memo';
import { buildDefaultMenuItems, MENU_ITEMS } from '#/models/menu/menuItems';
import type { Maybe } from '#/models/types';
import { optionLiveActivated, optionTipsActivated } from '../account/options';
import type { CreatorState } from '../creatorState';
import { fromDesign } from './designSelectors';

type Menu = readonly DesignMenuItem[];

/**
 * Undefined when the design stores no menu; selectNewMenuItems accepts that and treats each
 * default entry as lacking.
 */
export const getAllMenuItems = fromDesign(({ menuItems }) => menuItems);

export const removeMenuItem = (items: Menu, name: string): Menu => items.filter((item) => item.name !== name);

/** Without the entries of the options that the organisation lacks. */
export function filterMenuItemsByProfile(items: Menu, state?: CreatorState): Menu {
  // Without a state the options are unknown, so nothing is removed.
  if (!state) return items;
  const withTips = optionTipsActivated(state) ? items : removeMenuItem(items, MENU_ITEMS.TIPS);
  return optionLiveActivated(state) ? withTips : removeMenuItem(withTips, MENU_ITEMS.LIVE);
}

/** The default entries that a stored menu lacks, hidden. */
export const selectNewMenuItems = memo(
  (items: Maybe<Menu>, withTips?: boolean, withLive?: boolean): Menu =>
    buildDefaultMenuItems(withTips, withLive)
      .filter(({ name }) => !toList(items).some((item) => item.name === name))
      .map((item) => ({ ...item, hidden: true })),
);
