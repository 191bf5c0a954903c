import { settings } from '../settings.ts';
import { chance } from './chance.ts';
import { activities, additions, authors, frequencies, places, praises, remarksOn } from './review-texts.ts';
import type { Style } from './styles.ts';

export interface Review {
  id: string;
  /** Stars, 1 to 5. */
  rating: number;
  title: string;
  text: string;
  writtenAt: Date;
  author: string;
  place: string;
  locale: string;
  isVerified: boolean;
  /** How many found it helpful. */
  votes: number;
  /** 1 runs small, 3 is true to size, 5 runs large. */
  fit: number;
  quality: number;
  activity: string;
  frequency: string;
  praises: readonly string[];
  hasPhoto: boolean;
}

const day = 24 * 60 * 60 * 1000;

/** Stars as shoppers give them: mostly five, now and then a disappointed one. */
const starsFor = (luck: number) => [0.03, 0.07, 0.16, 0.4].filter((share) => luck > share).length + 1;

const moodOf = (rating: number) => (rating > 3 ? 'happy' : rating === 3 ? 'mixed' : 'unhappy');

function write({ id: styleId, cut }: Style, index: number): Review {
  const id = `${styleId}-${index + 1}`;
  const pick = <Value>(list: readonly Value[], about: string, last: Value): Value =>
    list[Math.floor(chance(`${id} ${about}`) * list.length)] ?? last;
  const rating = starsFor(chance(`${id} stars`));
  const mood = moodOf(rating);
  // One after the other, so that a text comes again only when all have had their turn.
  const remarks = remarksOn(cut)[mood];
  const [title, text] = remarks[index % remarks.length] ?? ['', ''];
  return {
    id,
    rating,
    title,
    text: `${text} ${pick(additions[mood], 'addition', '')}`.trim(),
    writtenAt: new Date(Date.now() - (1 + chance(`${id} date`) * 500) * day),
    author: pick(authors, 'author', ''),
    place: pick(places, 'place', ''),
    locale: pick(['en_AU', 'en_US', 'en_NZ', 'en_CA'], 'locale', 'en_AU'),
    isVerified: chance(`${id} verified`) < 0.7,
    votes: Math.floor(chance(`${id} votes`) ** 3 * 30),
    fit: pick([2, 3, 3, 3, 3, 4], 'fit', 3),
    quality: Math.max(1, Math.min(5, rating + pick([0, 0, 1], 'quality', 0))),
    activity: pick(activities, 'activity', ''),
    frequency: pick(frequencies, 'frequency', ''),
    praises: mood === 'happy' ? [...new Set([pick(praises, 'first', ''), pick(praises, 'second', '')])] : [],
    hasPhoto: rating > 3 && chance(`${id} photo`) < 0.2,
  };
}

/** Styles whose reviews are worth a look: more than several pages of them, and none at all. */
const counts: Record<string, number | undefined> = { LG402: 70, AC802: 0, PHYGC: 0 };

const written = new Map<string, readonly Review[]>();

/** What shoppers wrote about a style, whichever colour of it they have. */
export function reviewsOf(style: Style): readonly Review[] {
  const seeded = counts[style.id] ?? 3 + Math.floor(chance(`${style.id} reviews`) ** 2 * 48);
  const count = settings.reviews[style.id] ?? seeded;
  const known = written.get(style.id);
  if (known?.length === count) return known;
  const reviews = Array.from({ length: count }, (_, index) => write(style, index));
  written.set(style.id, reviews);
  return reviews;
}

export const averageOf = (values: readonly number[]): number =>
  values.length > 0 ? values.reduce((sum, value) => sum + value, 0) / values.length : 0;
