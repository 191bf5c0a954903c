import { dateFormatter, numberFormatter } from './formatters';
import {
  type KeyTree,
  keysOf,
  mergeTables,
  type PluralText,
  type Text,
  type TranslationTable,
  textAt,
} from './translation-table';

export type TextParams = Record<string, string | number | undefined>;

/** An exact decimal number, of whichever package. */
export interface Decimal {
  toNumber(): number;
}

export interface Money {
  value: Decimal;
  currencyCode: string;
}

/** What the table of another locale lacks is read in this one's. */
const FALLBACK_LOCALE = 'en';

const isNumeric = (text: string): text is `${number}` => text.trim() !== '' && Number.isFinite(Number(text));

/** The zero form names no number, so it also serves where none is given. */
function pluralForm(count: TextParams[string]): keyof PluralText {
  if (!count) return 'zero';
  return count === 1 ? 'one' : 'other';
}

/**
 * Texts by key, and numbers, money and dates as a locale writes them.
 * The operations are bound, so that callers may pass them on by themselves.
 */
export class I18nHelper {
  private readonly tables: Record<string, TranslationTable> = {};
  private locale = FALLBACK_LOCALE;
  private readonly formats?: I18nHelper;

  /** With a `formats` helper, numbers, money and dates follow that one's locale. */
  constructor(formats?: I18nHelper) {
    this.formats = formats;
  }

  /** Adds to the table of each locale. The keys are those of everything added until now. */
  addTranslations = <Table extends TranslationTable>(tables: Record<string, Table>): KeyTree<Table> => {
    for (const [locale, table] of Object.entries(tables)) {
      this.tables[locale] = mergeTables(this.tables[locale] ?? {}, table);
    }
    return keysOf(Object.values(this.tables).reduce(mergeTables, {})) as KeyTree<Table>;
  };

  setLocale = (locale: string): void => {
    this.locale = locale;
  };

  /** A key that no table knows is given back as it is. */
  string = (key: string, params: TextParams = {}): string => {
    const text = this.find(key) ?? key;
    const form = typeof text === 'string' ? text : text[pluralForm(params.count)];
    return form.replace(/{{(\w+)}}/g, (_, name) => String(params[name] ?? ''));
  };

  number = (value: number, options?: Intl.NumberFormatOptions): string =>
    numberFormatter(this.formatLocale, options).format(value);

  /** Throws when the amount is no number or has no currency. */
  currency = (
    amount: Money | Decimal | number | string,
    currencyCode?: string,
    options?: Intl.NumberFormatOptions,
  ): string => {
    const money = typeof amount === 'object' && 'currencyCode' in amount ? amount : undefined;
    const value = String(money ? money.value : amount);
    if (!isNumeric(value)) throw new RangeError(`Not an amount of money: "${value}"`);
    return numberFormatter(this.formatLocale, {
      style: 'currency',
      currency: currencyCode ?? money?.currencyCode,
      // Every store's currency reads "$12.50" this way, whichever English the device speaks.
      currencyDisplay: 'narrowSymbol',
      ...options,
    }).format(value);
  };

  date = (value: Date, options?: Intl.DateTimeFormatOptions): string =>
    dateFormatter(this.formatLocale, options).format(value);

  private get formatLocale(): string {
    return this.formats?.formatLocale ?? this.locale;
  }

  private find(key: string): Text | undefined {
    for (const locale of [this.locale, FALLBACK_LOCALE, ...Object.keys(this.tables)]) {
      const text = textAt(this.tables[locale], key);
      if (text !== undefined) return text;
    }
    return undefined;
  }
}
