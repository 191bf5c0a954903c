/** A control inside the scroll view takes a tap while the keyboard is open. */
export const keyboardShouldPersistTaps = { keyboardShouldPersistTaps: 'handled' } as const;

export const TEXT_VARIABLES = { expDate: 'expDate', phoneNumber: 'phoneNumber', cvv: 'cvv' } as const;

/** Listed from January to December and then the invitation to choose one: whole numbers come first in a record. */
export const months = {
  unSelect: 'Select a Month...',
  0: 'January',
  1: 'February',
  2: 'March',
  3: 'April',
  4: 'May',
  5: 'June',
  6: 'July',
  7: 'August',
  8: 'September',
  9: 'October',
  10: 'November',
  11: 'December',
};

/** The hours of a day, from one in the morning to midnight. */
export const time = {
  ONE_AM: '1 AM',
  TWO_AM: '2 AM',
  THREE_AM: '3 AM',
  FOUR_AM: '4 AM',
  FIVE_AM: '5 AM',
  SIX_AM: '6 AM',
  SEVEN_AM: '7 AM',
  EIGHT_AM: '8 AM',
  NINE_AM: '9 AM',
  TEN_AM: '10 AM',
  ELEVEN_AM: '11 AM',
  TWELVE_PM: '12 PM',
  ONE_PM: '1 PM',
  TWO_PM: '2 PM',
  THREE_PM: '3 PM',
  FOUR_PM: '4 PM',
  FIVE_PM: '5 PM',
  SIX_PM: '6 PM',
  SEVEN_PM: '7 PM',
  EIGHT_PM: '8 PM',
  NINE_PM: '9 PM',
  TEN_PM: '10 PM',
  ELEVEN_PM: '11 PM',
  TWELVE_AM: '12 AM',
};

/** The same as the entries of a list to choose from. */
export const hours = Object.values(time).map((label) => ({ label, value: label }));
