import type { CommerceAddress } from '@framework/commerce/records';

export enum DistanceUnit {
  Kilometer = 'km',
  Mile = 'mi',
}

export interface Distance {
  value: number;
  unit: `${DistanceUnit}`;
}

export interface OpeningHours {
  /** From 0 for Sunday to 6 for Saturday. */
  dayOfWeek: number;
  /** Such as "9:00 AM". */
  open: string;
  close: string;
}

export const formatAddress = ({ address1 }: Pick<CommerceAddress, 'address1'>) => address1;

const unitNames = { km: 'kilometer', mi: 'mile' };

/** "2.5 mi", or in the format "full" "2.5 miles". */
export function formatDistance({ value, unit }: Distance, format?: string): string {
  const shortUnit = unit === DistanceUnit.Mile ? unit : DistanceUnit.Kilometer;
  if (format !== 'full') return `${value} ${shortUnit}`;
  return `${value} ${unitNames[shortUnit]}${value === 1 ? '' : 's'}`;
}

/** As a number of four digits, hours before minutes. A text without a mark counts 24 hours. */
function clockTime(text: string): number {
  const [, hour, minute = 0, mark] = /(\d+)(?:[:.](\d+))?\s*([ap]\.?m)?/i.exec(text) ?? [];
  const isAfternoon = mark?.toLowerCase().startsWith('p');
  const hours = mark ? (Number(hour) % 12) + (isAfternoon ? 12 : 0) : Number(hour);
  return hours * 100 + Number(minute);
}

function isOpen({ open, close }: OpeningHours, date: Date): boolean {
  const opening = clockTime(open);
  const closing = clockTime(close);
  const now = date.getHours() * 100 + date.getMinutes();
  // A store that closes at midnight or later is open for the rest of the day.
  return opening <= now && (now <= closing || closing <= opening);
}

/** When the store is open on the day of the date. The format "3" also tells whether it is at that time. */
export function formatHours(hours: readonly OpeningHours[], date = new Date(), format = '1'): string {
  const today = hours.find(({ dayOfWeek }) => dayOfWeek === date.getDay());
  if (!today) return '';
  const { open, close } = today;
  if (format === '2') return `Open until ${close}`;
  if (format === '3') return `${isOpen(today, date) ? 'Open' : 'Closed'} | Closes ${close}`;
  return `Open ${open} to ${close}`;
}
