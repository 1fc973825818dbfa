import { emptyStar, kelvoraPurpleBO, softAlertColor, successColor, white, wrongColor } from './palette';

/** The older colour set. New screens take their colours from the palette. */
export const colors = {
  primary: { background: '#3a5795', text: white, secondaryText: '#94A3AC' },
  positive: '#67B22E',
  danger: wrongColor,
  dangerMid: softAlertColor,
  darkText: '#414249',
  energized: '#f0c816',
  calm: '#eff3f8',
  calmDark: '#94A3AC',
  calmMid: emptyStar,
  success: successColor,
  kelvBlue: kelvoraPurpleBO,
} as const;
