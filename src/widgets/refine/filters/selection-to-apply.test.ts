/*
 * Checks which selection is applied once the product type was, or wasn't, picked anew.
 */
import { selectionToApply } from './selection-to-apply';

/**
 * One shared array, since the type is compared by identity: the new ['Tanks'] below counts as a
 * fresh pick.
 */
const type = ['Tanks'];
const inForce = { c_productSubTypeName: type, c_color: ['Black'] };

test.each([
  ['other filters', { ...inForce, c_size: ['M'] }, { ...inForce, c_size: ['M'] }],
  ['another type', { ...inForce, c_productSubTypeName: ['Tees'] }, { c_productSubTypeName: ['Tees'] }],
  [
    'the same type again',
    { ...inForce, c_productSubTypeName: ['Tanks'] },
    { c_productSubTypeName: ['Tanks'] },
  ],
  ['nothing', {}, { c_productSubTypeName: ['Tanks'] }],
])('the shopper has picked %s', (_, selection, expected) => {
  expect(selectionToApply(selection, inForce)).toEqual(expected);
});
