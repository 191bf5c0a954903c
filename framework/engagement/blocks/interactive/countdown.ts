const MINUTE = 60_000;

/** Whole minutes until a date. None are left when it is past, or when it can't be read. */
export const minutesUntil = (endDate = ''): number =>
  Math.max(0, Math.floor((Date.parse(endDate) - Date.now()) / MINUTE)) || 0;

/** In days, hours and minutes, of at least two digits each. */
export function calculateTimeRemaining(minutes: number) {
  const digits = (count: number) => String(Math.floor(count)).padStart(2, '0');
  return {
    formattedDays: digits(minutes / 1440),
    formattedHours: digits((minutes / 60) % 24),
    formattedMinutes: digits(minutes % 60),
  };
}
