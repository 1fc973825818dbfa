/** Minutes and seconds, as "07:05". Whole hours are dropped. */
export function formatTime(ms: number | undefined) {
  if (!isTime(ms)) return '00:00';
  return `${digits(ms, 60_000, 60)}:${digits(ms, 1000, 60)}`;
}

/** To the tenth of a second, as "01:02:03.400": the form of a seek position for video tools. */
export function formatTimeWithMs(ms: number | undefined) {
  if (!isTime(ms)) return '00:00:00';
  return `${digits(ms, 3_600_000, 24)}:${formatTime(ms)}.${Math.floor(ms / 100) % 10}00`;
}

const isTime = (ms: number | undefined): ms is number => Number.isFinite(ms) && Number(ms) >= 0;

const digits = (ms: number, unit: number, modulo: number) => String(Math.floor(ms / unit) % modulo).padStart(2, '0');
