/** Reviews that come at first, and with each further step. */
export const FETCH_AMOUNT = 20;
/** The last step may bring this many more, so that no handful is left over. */
export const ADDITION_FETCH_AMOUNT = 5;

const LONGEST_STEP = FETCH_AMOUNT + ADDITION_FETCH_AMOUNT;

/** How many of the remaining reviews the next step brings. */
export const nextStep = (remaining: number) => (remaining > LONGEST_STEP ? FETCH_AMOUNT : remaining);

/** The number that the button of the next step names; 0 stands for "the rest". The longest step still names the usual one. */
export const namedStep = (remaining: number) => (remaining < LONGEST_STEP ? 0 : FETCH_AMOUNT);
