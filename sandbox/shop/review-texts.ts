/*
 * Supplies the wording from which reviews are put together. A style's cut leads to a set of
 * remarks, the rating's mood selects a list in it, and the review's index selects the remark; an
 * addition of the same mood is then joined to its text. Authors, places and the other lists are
 * drawn by a chance seeded with the review's id, so the order and length of a list decide which
 * review gets what.
 */
import type { CutId } from './cuts.ts';

/** A title and the sentences below it. */
type Remark = readonly [title: string, text: string];

/**
 * The keys are the moods that `moodOf` in reviews.ts returns, and `additions` uses them too. A
 * renamed or new mood has to change in all of these places together.
 */
interface Remarks {
  /**
   * For four and five stars. The remark is taken at the index modulo the list's length, and the
   * index counts all reviews of the style, whatever their mood. In a list of seven, indexes 2 and
   * 9 therefore meet the same remark.
   */
  happy: readonly Remark[];
  /**
   * For exactly three stars, so a remark here should weigh something good against something bad.
   */
  mixed: readonly Remark[];
  /**
   * For one and two stars alike, so the wording has to suit both. An empty list wouldn't throw:
   * the index modulo 0 is NaN, which finds nothing, and the caller's default pair steps in.
   */
  unhappy: readonly Remark[];
}

/**
 * Five cuts share these, so a remark shouldn't depend on a detail that only one of them has, such
 * as a zip.
 */
const bras: Remarks = {
  happy: [
    ['Finally, no bounce', 'Wore it for a 10 km run and forgot about it by the second one.'],
    ['My new favourite', 'The band sits flat, the straps stay up and nothing digs in.'],
    ['Supportive and pretty', 'I have paid twice as much for bras that hold half as well.'],
    ['Comfy all day', 'Went from class to the school run to dinner and never thought of changing.'],
    ['Bought three', 'Started with one and ordered two more colours the same week.'],
    ['Great shape', 'The cups stay where they are in the wash, which is a first for me.'],
    ['Perfect under a loose tank', 'The back is lovely, so I pair it with something open.'],
  ],
  mixed: [
    ['Good, not for running', 'Lovely for yoga and weights, but I want more hold for anything with jumps.'],
    ['Nice but snug', 'The band is on the tight side, so it took a few wears to feel right.'],
    ['Cups wander', 'I like everything about it apart from the cups, which I took out.'],
  ],
  unhappy: [
    ['Not enough support for me', 'I am a 12E and it is simply not made for that.'],
    ['Straps too long', 'Had to take them up by hand before I could wear it.'],
  ],
};

/**
 * Also the fallback for each cut without an entry in `remarks`. A new cut that isn't a top will be
 * reviewed in these words until it gets an entry of its own.
 */
const tops: Remarks = {
  happy: [
    ['Light as air', 'Hot studio, long class, and it never once stuck to me.'],
    ['The perfect length', 'Long enough to cover, short enough not to bunch at the hips.'],
    ['Everyday staple', 'I wear it to train and I wear it with jeans. It works for both.'],
    ['Washes beautifully', 'Ten washes in, it has kept its shape and its colour.'],
    ['So flattering', 'It skims instead of clinging, and the neckline is just right.'],
    ['Stays put upside down', 'No wardrobe surprises in down dog, which is all I ask.'],
    ['Softer than expected', 'The picture does not tell you how nice this feels.'],
  ],
  mixed: [
    ['Runs a little big', 'Beautiful cloth, but I would take a size down next time.'],
    ['Slightly sheer', 'Fine with a bra in the same tone, less so with a dark one.'],
    ['Nice, a bit short on me', 'I am 178 cm and would have liked three centimetres more.'],
  ],
  unhappy: [
    ['Pilled too soon', 'My backpack left marks on it after a couple of walks.'],
    ['Boxier than the picture', 'It hung off me like a tent, so back it went.'],
  ],
};

/**
 * The name is also a cut's id, and the table below relies on that with its shorthand entry;
 * renaming the constant means writing that key out.
 */
const leggings: Remarks = {
  happy: [
    ['Squat proof, truly', 'Tested in front of the mirror in the brightest changing room in town.'],
    ['They stay up!', 'An hour of burpees and I did not pull them up once.'],
    ['Like wearing nothing', 'I keep touching my own knees. That soft.'],
    ['Waistband heaven', 'High, wide and flat. It does not roll when I sit down.'],
    ['Worth every cent', 'My last pair lasted three years, and these feel even better made.'],
    ['Best length for me', 'I am 163 cm and they end exactly where they should.'],
    ['Marathon training approved', 'No chafing on 30 km, and the phone does not swing about.'],
    ['Colour is gorgeous', 'Even nicer in daylight than on the screen, and it has not faded.'],
  ],
  mixed: [
    ['Love them, mind the velcro', 'Very soft cloth snags, so keep them away from gym gloves.'],
    [
      'Great fit, picks up fluff',
      'The fit is perfect. My dog is not impressed by how they collect his hair.',
    ],
    ['Between two sizes', 'The smaller one holds better, the larger one is easier to get into.'],
  ],
  unhappy: [
    ['Seam came loose', 'A thread at the ankle gave way in the second week. The exchange was quick, though.'],
    ['Too long for me', 'They bunch at the ankle unless I pull them up to my ribs.'],
  ],
};

/**
 * Covers long trousers as well as shorts, so remarks have to hold for both lengths.
 */
const bottoms: Remarks = {
  happy: [
    ['I live in these', 'Sofa, supermarket, long flight: they do it all.'],
    ['Pockets that hold things', 'Phone, keys, a snack for the child. Nothing falls out when I sit.'],
    ['Great cut', 'Roomy where I need it and neat where I want it.'],
    ['No riding up', 'I have cycled to work in them for a month and never had to tug.'],
    ['So comfortable', 'The waistband is soft and the drawstring really does something.'],
    ['Better than expected', 'They look far smarter than anything this comfy should.'],
  ],
  mixed: [
    ['Good, size down', 'They give a little with wear, so start on the snug side.'],
    ['Nice but warm', 'Lovely for winter. I would not run in them in January.'],
  ],
  unhappy: [
    ['Creased in the suitcase', 'They looked slept in and I have no iron on a camping trip.'],
    ['Shorter than I thought', 'Not for me, but my daughter was delighted.'],
  ],
};

/**
 * With a single unhappy remark the modulo is 0 for any index, so all one- and two-star reviews of
 * these cuts carry the same title; only the addition can vary their text.
 */
const layers: Remarks = {
  happy: [
    ['Warm without the bulk', 'Fits under my raincoat and over everything else.'],
    ['The one I grab first', 'It hangs by the door and never makes it back to the wardrobe.'],
    ['Beautifully made', 'The zip glides, the cuffs hold and the pockets are lined.'],
    ['Perfect for cold starts', 'On for the first two kilometres, then round my waist for the rest.'],
    ['Thumbholes!', 'Small thing, big joy, warm hands.'],
  ],
  mixed: [
    ['Sleeves a touch long', 'Everything else is spot on, and I can live with turning up the cuffs.'],
    ['Lovely, but it creaks', 'The cloth makes a little noise when I run. You stop hearing it.'],
  ],
  unhappy: [
    ['Zip stuck on day one', 'The replacement is fine, but it should not have left the shop like that.'],
  ],
};

/**
 * Serves goods as unlike as a cap, a bottle and a mat, which is why the remarks name no material,
 * fit or part.
 */
const things: Remarks = {
  happy: [
    ['Does exactly what it should', 'No tricks, no fuss, and it still looks new.'],
    ['A present to myself', 'Then I bought another one for my sister.'],
    ['Use it every day', 'Gym, office, playground: it comes along everywhere.'],
    ['Solid quality', 'You notice it the moment you pick it up.'],
  ],
  mixed: [
    ['Good, I would like more colours', 'No complaints about the thing itself. Please make it in blue.'],
  ],
  unhappy: [['Smaller than I imagined', 'Read the measurements, which I did not.']],
};

/**
 * `Partial` lets a cut go without an entry, so the compiler won't point out a forgotten one. It
 * does reject a key that is no cut.
 */
const remarks: Partial<Record<CutId, Remarks>> = {
  racerbackBra: bras,
  strappyBra: bras,
  longlineBra: bras,
  highNeckBra: bras,
  zipBra: bras,
  leggings,
  ankleLeggings: leggings,
  pocketLeggings: leggings,
  croppedLeggings: leggings,
  flaredLeggings: leggings,
  joggers: bottoms,
  widePants: bottoms,
  bikeShorts: bottoms,
  runShorts: bottoms,
  loungeShorts: bottoms,
  sweatshirt: layers,
  zipJacket: layers,
  hoodie: layers,
  cap: things,
  socks: things,
  bottle: things,
  mat: things,
  bag: things,
};

/**
 * The fallback means that a caller gets a full set for every cut and can go straight on to a
 * mood's list.
 */
export const remarksOn = (cut: CutId): Remarks => remarks[cut] ?? tops;

/** What anybody may add, whatever it is about. */
export const additions: Record<keyof Remarks, readonly string[]> = {
  happy: [
    'Delivery took two days.',
    'Already eyeing the next colour.',
    'True to size for me.',
    'My training partner has ordered one too.',
    '',
    'Would buy again without thinking.',
    'The staff in the store helped me find my size in no time.',
    'Washed it four times so far, still like new.',
    '',
    'Worth waiting for the parcel.',
    'I took my usual size and it is spot on.',
  ],
  mixed: [
    'Still keeping it.',
    '',
    'Four stars if that changes.',
    'Customer care answered within the hour.',
    '',
  ],
  unhappy: ['Returned without any trouble.', '', 'A pity, because I love the brand.'],
};

/**
 * Picked at chance times length, rounded down, so adding a name reassigns authors of existing
 * reviews: a chance of 0.5 gives index 11 of 23 names, but 12 of 24. Replacing a name in its place
 * disturbs only the reviews that had it.
 */
export const authors = [
  'Mia R.',
  'JessRuns',
  'Hannah',
  'Priya K.',
  'Lou',
  'Charlotte W.',
  'yogi_amelie',
  'Sophie T.',
  'Grace',
  'Tess M.',
  'Ruby',
  'Nadia',
  'Zoe P.',
  'KateLifts',
  'Olivia',
  'Ingrid',
  'Maya S.',
  'early_bird_em',
  'Fleur',
  'Renee',
  'Bec',
  'Aroha',
  'Dani',
];

/**
 * Drawn separately from the review's locale, so the two needn't point to the same country.
 */
export const places = [
  'Melbourne, VIC',
  'Sydney, NSW',
  'Auckland',
  'Brisbane, QLD',
  '',
  'Portland, OR',
  'Toronto, ON',
  'Perth, WA',
  'Austin, TX',
  '',
  'Wellington',
  'Hobart, TAS',
  'Vancouver, BC',
];

export const activities = ['Yoga', 'Running', 'Pilates', 'Gym', 'Everyday', 'Cycling', 'Walking'];
/**
 * Codes rather than wording: the review document passes them on unchanged as the value of its
 * frequency field.
 */
export const frequencies = ['EveryDay', 'SeveralTimesAWeek', 'OnceAWeek', 'OnceInAWhile'];
/**
 * Only happy reviews draw from these, twice each. Equal draws are merged, so such a review names
 * one or two.
 */
export const praises = ['Comfortable', 'Good quality', 'Flattering', 'Great colour', 'Durable', 'Soft'];

/** What shoppers ask before they buy, and what the shop tells them. */
export const questions = [
  {
    summary: 'Which size if I am between two?',
    details: 'My waist says S and my hips say M.',
    answer: 'Take the larger one for comfort and the smaller one if you like to be held in.',
  },
  {
    summary: 'Does it go into the dryer?',
    details: 'I know I should not, but will it survive by accident?',
    answer: 'Once will not ruin it. Heat tires the stretch, though, so hang it up whenever you can.',
  },
] as const;
