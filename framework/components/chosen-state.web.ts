// In a browser only tabs and options can be selected; a button is pressed.
export const chosenState = (chosen: boolean) => ({ 'aria-pressed': chosen });
