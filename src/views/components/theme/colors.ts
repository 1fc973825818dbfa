/** The older colour set. New screens take their colours from the palette. */
export const colors = {
  primary: { background: '#3a5795', text: 'white', secondaryText: '#94A3AC' },
  positive: '#67B22E',
  danger: '#ea212e',
  dangerMid: '#e96768',
  darkText: '#414249',
  energized: '#f0c816',
  calm: '#eff3f8',
  calmDark: '#94A3AC',
  calmMid: '#E0E0E0',
  success: '#00bf75',
  kelvBlue: '#3B3B8D',
} as const;
