import type { I18nHelper } from '@framework/i18n';

/** What a form hands on: texts as they were typed, and of switches whether they are on. */
export type FormRecord = Readonly<Record<string, string | boolean | undefined>>;

export interface FieldKind {
  /** Answered with yes or no. All others are typed. */
  isSwitch?: boolean;
  isMasked?: boolean;
  /** Judges a text. Without it the field may stay empty. */
  passes?: (text: string, record: FormRecord) => boolean;
  /** Says what is wrong with a text, unless the field has an error of its own. */
  message?: (text: string) => string;
}

const SHORTEST_PASSWORD = 6;

export const emailRegex =
  /^(([^\s"(),.:;<>@[\\\]]+(\.[^\s"(),.:;<>@[\\\]]+)*)|(".+"))@((\[(?:\d{1,3}\.){3}\d{1,3}])|(([\dA-Za-z-]+\.)+[A-Za-z]{2,}))$/;

export const fieldKinds = {
  text: { passes: (text: string) => text.trim() !== '' },
  optionalText: {},
  /** Stays a text: postcodes and phone numbers may begin with a zero. */
  number: { passes: (text: string) => /^[+-]?\d+(\.\d+)?$/.test(text.trim()) },
  yesNo: { isSwitch: true },
  email: { passes: (text: string) => emailRegex.test(text.trim()) },
  password: { isMasked: true, passes: (text: string) => text.length >= SHORTEST_PASSWORD },
};

/** A kind that all forms know, by its name, or one of a form's own. */
export type FieldType = keyof typeof fieldKinds | FieldKind;

export const kindOf = (type: FieldType): FieldKind => (typeof type === 'string' ? fieldKinds[type] : type);

type Translate = I18nHelper['string'];

export const emailIn = (translate: Translate, errors: { missing: string; invalid: string }): FieldKind => ({
  ...fieldKinds.email,
  message: (text) => translate(text ? errors.invalid : errors.missing),
});

/** An empty field is too short as well, where there is no text of its own for it. */
export const passwordIn = (
  translate: Translate,
  { tooShort, missing = tooShort }: { tooShort: string; missing?: string },
): FieldKind => ({
  ...fieldKinds.password,
  message: (text) => translate(text ? tooShort : missing, { minCharacters: SHORTEST_PASSWORD }),
});

/** The password of another field, typed once more. */
export const repetitionOf = (name: string, translate: Translate, mismatch: string): FieldKind => ({
  isMasked: true,
  passes: (text, record) => text !== '' && text === record[name],
  message: () => translate(mismatch),
});
