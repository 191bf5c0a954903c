import { getPreferredLanguages } from '@platform/locale';
import { keys, TLi18n } from '@src/i18n';

const { openToday, storeHours } = keys.storeDetails;

const language = getPreferredLanguages()[0] ?? 'en-au';

/** Nothing in a language of which only the device knows what it is. */
function getWeekday(): string | undefined {
  try {
    return new Date().toLocaleDateString(language, { weekday: 'long' });
  } catch {
    return undefined;
  }
}

/** The line of today, as far as the shop names the days in the language of the device; else what the lines are about. */
export function getTodayHours(lines: readonly string[]): string {
  const weekday = getWeekday();
  const line = weekday && lines.find((one) => one.toLowerCase().startsWith(weekday.toLowerCase()));
  if (!line) return TLi18n.string(storeHours);
  return line.replace(weekday, TLi18n.string(openToday)).replace(':', '').replace(' to ', '-');
}

/** The day and its hours. A line that doesn't begin with a day stays whole. */
export function splitHours(line: string): string[] {
  const [word = ''] = line.split(' ');
  return word.toLowerCase().includes('day') ? [word, line.slice(word.length + 1)] : [line];
}
