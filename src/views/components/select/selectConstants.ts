import type { IconComponent } from '../icons/icon';
import { elevationStyles } from '../theme/elevation';
import { white } from '../theme/palette';

/** An option whose `value` is empty shows, but cannot be chosen. */
export type SelectOption = {
  readonly value: string;
  readonly label?: string;
  readonly Icon?: IconComponent;
  readonly color?: string;
};

/** The height of a select's bar, and of each of its rows. */
export const SELECT_HEIGHT = 40;
export const MENU_LIST_MAX_ITEMS_DISPLAYED = 5;
export const MULTI_SELECT_OPTIONS_NB_LABEL = '99+';
export const NOOP = () => {};

/** What opens below the bar. */
export const menuStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  marginTop: 50,
  borderRadius: 8,
  overflow: 'hidden',
  backgroundColor: white,
  ...elevationStyles.lvl5,
} as const;
