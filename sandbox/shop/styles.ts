/*
 * Lists the styles that the shop is made of. Each row goes through one helper, which puts the name
 * together from the range and the cut and turns a string of codes into colours. Garments,
 * accessories and gift cards are written out, while the bench styles are copied from garments when
 * the module loads. All end up in one list, where a flag tells the bench copies from the rest.
 */
import { type ColourCode, garmentColours, isColourCode } from './colours.ts';
import { type CutId, cuts } from './cuts.ts';
import { type RangeId, ranges } from './ranges.ts';

/**
 * Products refer to the style object itself: stylesIn removes duplicates and groupsOf finds
 * colours by identity, so a copy of a style counts as another style even with the same id.
 */
export interface Style {
  id: string;
  name: string;
  range: RangeId;
  cut: CutId;
  /** In Australian dollars. */
  price: number;
  /** The newest comes last. */
  colours: readonly ColourCode[];
  /**
   * Set on the copies in benchStyles and absent elsewhere, never false. The shelves leave out
   * styles that have it.
   */
  isForBench?: true;
}

/**
 * Range and cut have to be keys of their tables, which the types check. Colours are plain text and
 * aren't checked that way: a code that isColourCode turns down is left out without an error, so a
 * slip of the pen costs the style a colour. Codes are separated by exactly one space.
 */
const style = (id: string, range: RangeId, cut: CutId, price: number, colours: string): Style => ({
  id,
  name: `${ranges[range].name} ${cuts[cut].name}`,
  range,
  cut,
  price,
  colours: colours.split(' ').filter(isColourCode),
});

/**
 * The order of rows matters beyond this list, because benchStyles copies the rows at index 0, 3, 6
 * and so on: SB101 becomes XSB101, and SB104 becomes XSB104. A row put in between changes which
 * styles are copied after it. The 60 rows give exactly the twenty copies; with fewer than 58 there
 * would be too few. New rows at the end leave the copies as they are, since slice stops at twenty.
 */
const garments = [
  style('SB101', 'halo', 'racerbackBra', 69.99, 'BLK BNE SGE LIL'),
  style('SB102', 'halo', 'strappyBra', 64.99, 'BLK CLY BLS'),
  style('SB103', 'halo', 'longlineBra', 74.99, 'BLK MOC INK'),
  style('SB104', 'contour', 'racerbackBra', 79.99, 'BLK PLM TEA'),
  style('SB105', 'contour', 'highNeckBra', 84.99, 'BLK SLT BRY'),
  style('SB106', 'contour', 'zipBra', 99.99, 'BLK WHT INK'),
  style('SB107', 'tempo', 'racerbackBra', 69.99, 'BLK CRL SKY'),
  style('SB108', 'tempo', 'zipBra', 94.99, 'BLK COB'),
  style('SB109', 'ridge', 'strappyBra', 59.99, 'BNE RSE ESP'),
  style('SB110', 'ridge', 'longlineBra', 64.99, 'OAT BLK SGE'),
  style('SB111', 'ridge', 'highNeckBra', 64.99, 'WHT BLK MOC'),

  style('TK201', 'breeze', 'racerTank', 49.99, 'WHT GRM BLK LIL'),
  style('TK202', 'tempo', 'racerTank', 54.99, 'BLK LIM SKY'),
  style('TK203', 'ridge', 'fittedTank', 49.99, 'BLK BNE MOC SGE'),
  style('TK204', 'halo', 'fittedTank', 54.99, 'BLK INK RSE'),
  style('TK205', 'halo', 'croppedTank', 64.99, 'BLK SGE CLY PLM'),
  style('TK206', 'contour', 'croppedTank', 69.99, 'BLK TEA'),
  style('TK207', 'ridge', 'croppedTank', 54.99, 'WHT ESP BLS'),

  style('TP301', 'breeze', 'tee', 54.99, 'WHT BLK GRM KHK'),
  style('TP302', 'drift', 'tee', 49.99, 'BNE SLT RSE'),
  style('TP303', 'tempo', 'tee', 59.99, 'BLK SKY CRL'),
  style('TP304', 'breeze', 'croppedTee', 49.99, 'WHT BLS SGE'),
  style('TP305', 'drift', 'croppedTee', 49.99, 'BLK OAT'),
  style('TP306', 'tempo', 'longSleeve', 79.99, 'BLK COB PLM'),
  style('TP307', 'ridge', 'longSleeve', 74.99, 'BNE BLK ESP'),
  style('TP308', 'halo', 'longSleeve', 84.99, 'BLK SGE'),
  style('TP309', 'drift', 'sweatshirt', 99.99, 'GRM OAT INK FRN'),

  style('LG401', 'halo', 'leggings', 109.99, 'BLK INK SGE CLY PLM'),
  style('LG402', 'halo', 'ankleLeggings', 99.99, 'BLK INK SGE MOC LIL BRY'),
  style('LG403', 'halo', 'pocketLeggings', 109.99, 'BLK SLT TEA RSE'),
  style('LG404', 'halo', 'croppedLeggings', 89.99, 'BLK INK'),
  style('LG405', 'halo', 'flaredLeggings', 114.99, 'BLK ESP FRN'),
  style('LG406', 'contour', 'leggings', 119.99, 'BLK INK PLM'),
  style('LG407', 'contour', 'ankleLeggings', 109.99, 'BLK TEA BRY SLT'),
  style('LG408', 'contour', 'pocketLeggings', 119.99, 'BLK COB KHK'),
  style('LG409', 'tempo', 'ankleLeggings', 99.99, 'BLK INK CRL'),
  style('LG410', 'tempo', 'pocketLeggings', 109.99, 'BLK SLT SKY FRN'),
  style('LG411', 'tempo', 'croppedLeggings', 84.99, 'BLK COB'),
  style('LG412', 'ridge', 'leggings', 89.99, 'BLK OAT ESP SGE'),
  style('LG413', 'ridge', 'ankleLeggings', 84.99, 'BLK BNE RSE'),
  style('LG414', 'ridge', 'flaredLeggings', 94.99, 'BLK MOC'),
  style('LG415', 'summit', 'leggings', 129.99, 'BLK INK FRN'),
  style('LG416', 'summit', 'pocketLeggings', 134.99, 'BLK SLT ESP'),

  style('PT501', 'drift', 'joggers', 99.99, 'GRM BLK OAT INK'),
  style('PT502', 'summit', 'joggers', 119.99, 'BLK KHK'),
  style('PT503', 'tempo', 'joggers', 94.99, 'BLK SLT'),
  style('PT504', 'halo', 'widePants', 119.99, 'BLK MOC INK'),
  style('PT505', 'breeze', 'widePants', 109.99, 'BNE BLK FRN'),

  style('SH601', 'halo', 'bikeShorts', 69.99, 'BLK SGE CLY INK'),
  style('SH602', 'contour', 'bikeShorts', 74.99, 'BLK PLM BRY'),
  style('SH603', 'tempo', 'bikeShorts', 64.99, 'BLK COB'),
  style('SH604', 'ridge', 'bikeShorts', 54.99, 'BLK BNE MOC'),
  style('SH605', 'tempo', 'runShorts', 64.99, 'BLK CRL SKY LIM'),
  style('SH606', 'breeze', 'runShorts', 54.99, 'KHK BLS'),
  style('SH607', 'drift', 'loungeShorts', 64.99, 'GRM OAT INK'),

  style('JK701', 'contour', 'zipJacket', 129.99, 'BLK INK WHT'),
  style('JK702', 'tempo', 'zipJacket', 139.99, 'BLK CRL'),
  style('JK703', 'halo', 'zipJacket', 134.99, 'BLK RSE'),
  style('JK704', 'drift', 'hoodie', 119.99, 'GRM OAT BLK'),
  style('JK705', 'summit', 'hoodie', 159.99, 'FRN BLK ESP'),
];

/**
 * Kept apart from the garments, so that no bench copy is made of them and their number doesn't
 * shift which garments are copied.
 */
const accessories = [
  style('AC801', 'studio', 'cap', 34.99, 'BLK WHT SGE'),
  style('AC802', 'studio', 'socks', 19.99, 'BLK WHT BLS'),
  style('AC803', 'studio', 'bottle', 39.99, 'BNE TEA CRL'),
  style('AC804', 'studio', 'mat', 99.99, 'PLM SGE SLT'),
  style('AC805', 'studio', 'bag', 129.99, 'BLK OAT'),
];

/** Their sizes are amounts of money: PHYGC_GLD_50. */
const giftCards = [
  { ...style('PHYGC', 'studio', 'giftCard', 0, 'GLD'), name: 'Solvane Gift Card' },
  { ...style('DIGGC', 'studio', 'giftCard', 0, 'GLD'), name: 'Solvane Digital Gift Card' },
];

/** Twenty styles in every colour: the 480 products of the bench category. */
const benchStyles = garments
  .filter((_, index) => index % 3 === 0)
  .slice(0, 20)
  .map((garment): Style => ({ ...garment, id: `X${garment.id}`, colours: garmentColours, isForBench: true }));

/**
 * Bench copies come last and keep the name, range, cut and price of their garment. They differ in
 * id, colours and flag, so a name alone doesn't identify a style here.
 */
export const styles: readonly Style[] = [...garments, ...accessories, ...giftCards, ...benchStyles];
