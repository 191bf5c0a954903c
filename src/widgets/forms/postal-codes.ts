import { keys, TLi18n } from '@src/i18n';

/** By country, without the blank or the dash that parts a code. */
export const postCodeLengths: Readonly<Record<string, readonly number[] | undefined>> = {
  au: [4],
  nz: [4],
  us: [5, 9],
  ca: [6],
};

const joinParts = (code: string) => code.replace(/[\s-]/g, '');

/** Parts a code as it is typed: 12345-6789 in the United States, K1A 0B1 in Canada. */
export function formatPostalCode(typed: string) {
  const code = joinParts(typed);
  const hasLetters = /[a-z]/i.test(code);
  const [position, separator] = hasLetters ? [3, ' '] : [5, '-'];
  return code.length > position ? `${code.slice(0, position)}${separator}${code.slice(position)}` : code;
}

/** The United States have four digits more for a part of an area, which not everybody writes. */
const areaOf = (code: string) => joinParts(code.replace(/-.*/, '')).toUpperCase();

export const isSameArea = (one = '', other = '') => areaOf(one) === areaOf(other);

/** Only the length counts. Where none is known, every code is right. */
export function postalCodeIsValid(code = '', countryCode = '') {
  const lengths = postCodeLengths[countryCode];
  return code !== '' && (!lengths || lengths.includes(joinParts(code).length));
}

export function getPostalCodeErrorMessage(countryCode = '') {
  const lengths = postCodeLengths[countryCode];
  return lengths
    ? TLi18n.string(keys.errors.postalCodeLength, { value: lengths.join(' or ') })
    : TLi18n.string(keys.errors.requiredField);
}
