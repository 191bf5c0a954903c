import type { DynamicData } from '@framework/engagement/records';

/** Tools also write a number. */
type Written = string | number;

export interface LocalText {
  text?: Written;
  localization?: Array<{ language?: string; value?: Written }>;
}

/** The text in exactly that language, else the one for all others. */
export function chooseText({ text = '', localization }: LocalText, language?: string): string {
  const local = localization?.find((one) => one.language === language);
  const chosen = local ? (local.value ?? '') : text;
  return typeof chosen === 'number' ? String(chosen) : chosen;
}

/** Puts what is known of the reader in the place of "{{firstName}}" and its like, and nothing where that is no text. */
export const fillText = (text: string, data: DynamicData = {}): string =>
  text.replace(/{{[^}]*}}/g, (placeholder) => {
    const key = placeholder.replace(/[{}]/g, '');
    const value = Object.hasOwn(data, key) ? data[key] : undefined;
    return typeof value === 'string' ? value : '';
  });
