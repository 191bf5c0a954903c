import Decimal from 'decimal.js';
import { Pattern } from './pattern';
import type { DqlValue } from './tokens';

type PlainRecord = Record<string, unknown>;

/** A record as documents have them, and no client, service or other thing with a life of its own. */
export function isPlainRecord(value: unknown): value is PlainRecord {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

const canEnter = (value: unknown, name: string): value is PlainRecord =>
  Array.isArray(value) || isPlainRecord(value)
    ? Object.hasOwn(value, name)
    : value instanceof Error && (name === 'name' || name === 'message');

/**
 * One step into a value; nothing where there is none. Zones also publish what holds clients, hosts and ids, which no
 * document may read.
 */
export function memberOf(value: DqlValue, name: string): DqlValue {
  const member = canEnter(value, name) ? value[name] : undefined;
  return typeof member === 'function' ? undefined : member;
}

/** Of what isn't a record or a list, nothing is written unless it has a text of its own. */
function keepReadable(this: PlainRecord, name: string, written: unknown): unknown {
  const value = this[name];
  const isReadable =
    typeof value !== 'object' ||
    value === null ||
    Array.isArray(value) ||
    isPlainRecord(value) ||
    value instanceof Date ||
    value instanceof Decimal;
  return isReadable ? written : undefined;
}

function toJson(value: object): string {
  try {
    return JSON.stringify(value, keepReadable) ?? '';
  } catch {
    // It holds itself.
    return '';
  }
}

/** How a value reads in a text. */
export function outputToString(value: DqlValue): string {
  if (typeof value === 'string') return value;
  if (typeof value === 'number' || typeof value === 'boolean') return String(value);
  if (typeof value !== 'object' || value === null) return '';
  if (value instanceof Date) return Number.isNaN(value.getTime()) ? '' : value.toISOString();
  if (value instanceof Decimal) return value.toFixed();
  return value instanceof Pattern ? value.toString() : toJson(value);
}
