import equal from 'fast-deep-equal';
import { useLayoutEffect, useRef, useState } from 'react';
import type { FormRecord } from './field-kinds';
import { type FieldTypes, type FormEntries, readRecord } from './form-record';

/** Owners hand back what they were told, by itself or among other things. */
const isEcho = (value: FormEntries | undefined, record: FormRecord) => equal({ ...value, ...record }, value);

/** What the fields hold: what was typed, until the owner gives another record. */
export function useEntries(
  types: FieldTypes,
  value: FormEntries | undefined,
  onChange?: (record: FormRecord) => void,
) {
  const [given, setGiven] = useState(value);
  const [entries, setEntries] = useState(value);
  /** Records that the owner has yet to hand back. By then the shopper may have typed on. */
  const [told, setTold] = useState<readonly FormRecord[]>([]);
  if (!equal(value, given)) {
    const echo = told.findIndex((record) => isEcho(value, record));
    setGiven(value);
    setTold(echo < 0 ? [] : told.slice(echo + 1));
    if (echo < 0) setEntries(value);
  }

  const latest = useRef(entries);
  useLayoutEffect(() => {
    latest.current = entries;
  }, [entries]);

  return {
    entries,
    /** Also what was typed since the form was drawn. */
    read: () => readRecord(types, latest.current),
    change: (name: string, entry: string | boolean) => {
      latest.current = { ...latest.current, [name]: entry };
      setEntries(latest.current);
      if (!onChange) return;
      const record = readRecord(types, latest.current);
      setTold((others) => [...others, record]);
      onChange(record);
    },
  };
}
