export interface Colour {
  name: string;
  hex: string;
  /** What the colour filter calls it. */
  family: string;
}

const colour = (name: string, hex: string, family: string): Colour => ({ name, hex, family });

/** Every colour of the house by the code that stands in product ids. */
export const colours = {
  BLK: colour('Black', '1D1D20', 'Black'),
  WHT: colour('White', 'F6F4F0', 'White'),
  BNE: colour('Bone', 'E4DACA', 'Neutral'),
  OAT: colour('Oat', 'C9B397', 'Neutral'),
  MOC: colour('Mocha', '8A6753', 'Brown'),
  ESP: colour('Espresso', '46312A', 'Brown'),
  GRM: colour('Grey Marl', 'AEB0B4', 'Grey'),
  SLT: colour('Slate', '565E67', 'Grey'),
  INK: colour('Midnight Ink', '232F4B', 'Blue'),
  COB: colour('Cobalt', '2F55BE', 'Blue'),
  SKY: colour('Powder Sky', 'A9C3DB', 'Blue'),
  TEA: colour('Deep Teal', '1E5A60', 'Green'),
  FRN: colour('Fern', '35523F', 'Green'),
  SGE: colour('Sage', '9AAA8E', 'Green'),
  KHK: colour('Khaki', '77724F', 'Green'),
  LIM: colour('Citron', 'D3DA62', 'Yellow'),
  CLY: colour('Clay', 'B4674C', 'Orange'),
  CRL: colour('Coral', 'F0826B', 'Orange'),
  CHI: colour('Chilli', 'B32D33', 'Red'),
  BRY: colour('Wild Berry', '9C2F5D', 'Pink'),
  RSE: colour('Dusty Rose', 'C78F8C', 'Pink'),
  BLS: colour('Blush', 'EBC8BF', 'Pink'),
  LIL: colour('Lilac', 'B7A6D0', 'Purple'),
  PLM: colour('Plum', '5B2F49', 'Purple'),
  /** Gift cards only. */
  GLD: colour('Gold', 'C8A56A', 'Neutral'),
} satisfies Record<string, Colour>;

export type ColourCode = keyof typeof colours;

export const isColourCode = (text: string): text is ColourCode => Object.hasOwn(colours, text);

export const garmentColours = Object.keys(colours)
  .filter(isColourCode)
  .filter((code) => code !== 'GLD');
