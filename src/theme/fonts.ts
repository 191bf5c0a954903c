/** Display face: titles and prices. */
export const bebasNeue = 'BebasNeue-Regular';

export const ghotamLight = 'Gotham-Light';
export const ghotamBook = 'Gotham-Book';
export const ghotamRegular = ghotamBook;
export const ghotamMedium = 'Gotham-Medium';
export const ghotamBold = 'Gotham-Bold';
export const ghotamBlack = 'Gotham-Black';

/** What text is set in unless it says otherwise. */
export const fontFamily = ghotamBook;

export const fonts = { bebasNeue, gotham: ghotamBook, ghotamMedium, ghotamBold, ghotamBlack, ghotamLight };
