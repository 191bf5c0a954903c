import type { LocalizedString } from '@commercetools/platform-sdk';

/** The text in the given language, or in the same language of any region. */
export function localizedString(locale: string, texts?: LocalizedString): string | undefined {
  const parts = locale.split('-');
  const keys = parts.map((_, index) => parts.slice(0, parts.length - index).join('-'));
  return keys.map((key) => texts?.[key]).find(Boolean);
}
