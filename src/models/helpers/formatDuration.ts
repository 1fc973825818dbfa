import type { Translate } from '#/i18n/translate';

const UNIT_MS = { h: 3_600_000, m: 60_000, s: 1000 } as const;

type Options = { smallest: 'm' | 's'; labels: 'Standard' | 'Short' };

/** "2 hours 5 minutes", or "2 hrs 5 mins". Units that are zero are left out, unless all are. */
export function formatDuration(duration: number, { smallest, labels }: Options, t: Translate) {
  const total = Math.round(duration / UNIT_MS[smallest]) * UNIT_MS[smallest];
  const amounts = {
    h: Math.floor(total / UNIT_MS.h),
    m: Math.floor((total % UNIT_MS.h) / UNIT_MS.m),
    s: Math.floor((total % UNIT_MS.m) / UNIT_MS.s),
  };
  const units = (['h', 'm', 's'] as const).filter((unit) => amounts[unit] > 0);
  const write = (unit: keyof typeof UNIT_MS) => {
    const label = amounts[unit] === 1 ? unit : PLURALS[unit];
    return `${amounts[unit]} ${t(`global-user:duration.durationLabels${labels}.${label}`)}`;
  };
  return (units.length > 0 ? units : [smallest]).map(write).join(' ');
}

const PLURALS = { h: 'hh', m: 'mm', s: 'ss' } as const;
