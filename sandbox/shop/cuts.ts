import type { CategoryId } from './categories.ts';

/** A shape that is made in several ranges, and the picture that belongs to it. */
export interface Cut {
  /** With the range's name before it, this is the product's name. */
  name: string;
  category: CategoryId;
  sizes: readonly string[];
  about: string;
  features: readonly string[];
  /** What a size costs more than the first. */
  surcharges?: Readonly<Record<string, number>>;
}

const letterSizes = ['XXS', 'XS', 'S', 'M', 'L', 'XL', 'XXL'] as const;
const braSizes = letterSizes.slice(1, 6);
const topSizes = letterSizes.slice(1, 6);
const oneSize = ['One Sz'] as const;

export const cuts = {
  racerbackBra: {
    name: 'Racerback Sports Bra',
    category: 'clothing-sports_bras',
    sizes: braSizes,
    about: 'A classic racerback that stays put through burpees and sun salutations alike.',
    features: ['Medium support', 'Removable cups', 'Wide underband without elastic'],
  },
  strappyBra: {
    name: 'Strappy Sports Bra',
    category: 'clothing-sports_bras',
    sizes: braSizes,
    about: 'Slim straps cross over an open back, so this one deserves to be seen.',
    features: ['Light support', 'Removable cups', 'Crossed straps'],
  },
  longlineBra: {
    name: 'Longline Sports Bra',
    category: 'clothing-sports_bras',
    sizes: braSizes,
    about: 'Half bra, half crop: the longer band meets your high-rise leggings halfway.',
    features: ['Medium support', 'Longline band', 'Lined front'],
  },
  highNeckBra: {
    name: 'High Neck Sports Bra',
    category: 'clothing-sports_bras',
    sizes: braSizes,
    about: 'A high neckline for full cover, upside down included.',
    features: ['High support', 'Full cover', 'Keyhole back'],
  },
  zipBra: {
    name: 'Zip Front Sports Bra',
    category: 'clothing-sports_bras',
    sizes: [...braSizes, 'XXL'],
    about: 'Runs without bounce and comes off without a fight, thanks to the zip at the front.',
    features: ['Extra high support', 'Locking front zip', 'Adjustable padded straps'],
  },
  racerTank: {
    name: 'Racerback Tank',
    category: 'clothing-tanks',
    sizes: topSizes,
    about: 'Deep armholes and a racerback leave your shoulders free to move.',
    features: ['Relaxed fit', 'Curved hem', 'Covers the hips'],
  },
  fittedTank: {
    name: 'Fitted Tank',
    category: 'clothing-tanks',
    sizes: topSizes,
    about: 'A close, clean tank that stays tucked in and layers under everything.',
    features: ['Slim fit', 'Scoop neck', 'Hip length'],
  },
  croppedTank: {
    name: 'Cropped Tank',
    category: 'clothing-tanks',
    sizes: topSizes,
    about: 'Cut to end where your high waistband begins.',
    features: ['Slim fit', 'Built-in shelf bra', 'Cropped length'],
  },
  tee: {
    name: 'Everyday Tee',
    category: 'clothing-tops',
    sizes: letterSizes,
    about: 'The tee that you reach for first, with a neckline that keeps its shape.',
    features: ['Relaxed fit', 'Crew neck', 'Dropped back hem'],
  },
  croppedTee: {
    name: 'Cropped Tee',
    category: 'clothing-tops',
    sizes: topSizes,
    about: 'A boxy little tee with just enough length for arms overhead.',
    features: ['Boxy fit', 'Cropped length', 'Soft neck tape'],
  },
  longSleeve: {
    name: 'Long Sleeve Top',
    category: 'clothing-tops',
    sizes: topSizes,
    about: 'A close-fitting layer with long cuffs and thumbholes for cold first kilometres.',
    features: ['Slim fit', 'Thumbholes', 'Flat seams'],
  },
  sweatshirt: {
    name: 'Crew Sweatshirt',
    category: 'clothing-tops',
    sizes: letterSizes,
    about: 'Roomy, soft on the inside and finished with proper ribbing.',
    features: ['Relaxed fit', 'Ribbed cuffs and hem', 'Dropped shoulders'],
  },
  leggings: {
    name: 'Full Length Leggings',
    category: 'clothing-tights_and_leggings',
    sizes: letterSizes,
    about: 'High-rise and full length, with a waistband that neither digs nor rolls.',
    features: ['High rise', 'Full length', 'Hidden waistband pocket', 'Squat proof'],
  },
  ankleLeggings: {
    name: '7/8 Leggings',
    category: 'clothing-tights_and_leggings',
    sizes: letterSizes,
    about: 'Ends just above the ankle and stays exactly there.',
    features: ['High rise', '7/8 length', 'Hidden waistband pocket', 'Squat proof'],
  },
  pocketLeggings: {
    name: 'Pocket Leggings',
    category: 'clothing-tights_and_leggings',
    sizes: letterSizes,
    about: 'Two deep side pockets swallow phone, keys and card without a bounce.',
    features: ['High rise', '7/8 length', 'Two side pockets that fit a phone', 'Squat proof'],
  },
  croppedLeggings: {
    name: '3/4 Leggings',
    category: 'clothing-tights_and_leggings',
    sizes: letterSizes,
    about: 'The warm-weather length, cut to sit below the knee.',
    features: ['High rise', '3/4 length', 'Hidden waistband pocket'],
  },
  flaredLeggings: {
    name: 'Flared Leggings',
    category: 'clothing-tights_and_leggings',
    sizes: topSizes,
    about: 'Snug to the knee, then a gentle flare: studio at nine, coffee at ten.',
    features: ['High rise', 'Full length', 'Crossover waistband'],
  },
  joggers: {
    name: 'Joggers',
    category: 'clothing-pants',
    sizes: letterSizes,
    about: 'Tapered, cuffed and deep in the pockets, with a drawstring that does its job.',
    features: ['Mid rise', 'Side pockets', 'Ribbed cuffs'],
  },
  widePants: {
    name: 'Wide Leg Pants',
    category: 'clothing-pants',
    sizes: topSizes,
    about: 'Long, fluid legs that swing when you walk, on a flat and flattering waistband.',
    features: ['High rise', 'Wide leg', 'Side pockets'],
  },
  bikeShorts: {
    name: 'Bike Shorts',
    category: 'clothing-shorts',
    sizes: letterSizes,
    about: 'Mid-thigh shorts that stay down on the bike and up in a handstand.',
    features: ['High rise', '15 cm inseam', 'Grip-free hem'],
  },
  runShorts: {
    name: 'Run Shorts',
    category: 'clothing-shorts',
    sizes: letterSizes,
    about: 'Split hems give your stride room; the soft brief inside keeps you covered.',
    features: ['Mid rise', '8 cm inseam', 'Zip pocket at the back', 'Built-in brief'],
  },
  loungeShorts: {
    name: 'Sweat Shorts',
    category: 'clothing-shorts',
    sizes: topSizes,
    about: 'The comfort of your favourite joggers, minus most of the leg.',
    features: ['High rise', 'Side pockets', 'Drawstring waist'],
  },
  zipJacket: {
    name: 'Zip Jacket',
    category: 'clothing-jackets',
    sizes: topSizes,
    about: 'A trim jacket for the way there and the first laps, gone in a second when you warm up.',
    features: ['Slim fit', 'Stand collar', 'Zip pockets', 'Thumbholes'],
  },
  hoodie: {
    name: 'Zip Hoodie',
    category: 'clothing-jackets',
    sizes: letterSizes,
    about: 'A lined hood, two warm pockets and enough room for a jumper underneath.',
    features: ['Relaxed fit', 'Lined hood', 'Kangaroo pockets'],
  },
  cap: {
    name: 'Run Cap',
    category: 'accessories-headwear',
    sizes: oneSize,
    about: 'Weighs next to nothing, keeps the sun out and the sweat off.',
    features: ['Adjustable strap', 'Laser-cut vents', 'Quick drying'],
  },
  socks: {
    name: 'Grip Socks',
    category: 'accessories-socks',
    sizes: oneSize,
    about: 'Rubber dots under the sole hold you on the reformer and on polished floors.',
    features: ['Grip sole', 'Cushioned heel', 'Arch support'],
  },
  bottle: {
    name: 'Insulated Bottle',
    category: 'accessories-bottles',
    sizes: ['500ml', '750ml', '1L'],
    surcharges: { '750ml': 10, '1L': 20 },
    about: 'Ice cold after a day in the sun, hot after a morning on the trail.',
    features: ['Double-walled steel', 'Leakproof lid', 'Fits bike cages up to 750 ml'],
  },
  mat: {
    name: 'Yoga Mat',
    category: 'accessories-mats',
    sizes: oneSize,
    about: 'Grips better the warmer you get, and rolls out flat every time.',
    features: ['Natural rubber', '4 mm thick', '183 by 66 cm'],
  },
  bag: {
    name: 'Gym Bag',
    category: 'accessories-bags',
    sizes: oneSize,
    about: 'One wide mouth, six pockets and a place for wet things.',
    features: ['28 litres', 'Padded laptop sleeve', 'Wet pocket'],
  },
  giftCard: {
    name: 'Gift Card',
    category: 'collection-gift_card',
    sizes: ['20', '50', '100', '200', 'OTHER'],
    about: 'Let them choose. Our gift card arrives in a box with a ribbon and never expires.',
    features: ['For stores and online', 'Can be used in parts'],
  },
} satisfies Record<string, Cut>;

/** Every size, the letters in their order before the others. */
export const allSizes: readonly string[] = [
  ...new Set([...letterSizes, ...Object.values(cuts).flatMap(({ sizes }): readonly string[] => sizes)]),
];

export type CutId = keyof typeof cuts;

export const cutOf = (id: CutId): Cut => cuts[id];
