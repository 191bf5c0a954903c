import { type CutId, cuts } from './cuts.ts';
import { type ColourGroup, colourGroups } from './products.ts';

/**
 * What the photographer takes of each colour group, by the number in the file's name. The app looks for
 * number 8, the garment by itself, where it puts an outfit together.
 */
const views = { 1: 'front', 2: 'back', 3: 'detail', 4: 'outfit', 8: 'garment' } as const;

export type View = (typeof views)[keyof typeof views];

const isWorn = (cut: CutId) => cuts[cut].category.startsWith('clothing');

/** Paths of a colour group's pictures, the one for listings first. */
export const picturesOf = ({ id, style: { cut } }: ColourGroup): string[] =>
  Object.entries(views)
    .filter(([, view]) => isWorn(cut) || view === 'front')
    .map(([number, view]) => `/images/products/${id}_${number}_${view}.jpg`);

/** What a picture shows, by the name of its file. */
export function readPicture(name: string): { group: ColourGroup; view: View } | undefined {
  const [, id, number] = name.match(/^(.+)_(\d)_/) ?? [];
  const group = colourGroups.find((one) => one.id === id);
  const view = Object.entries(views).find(([one]) => one === number)?.[1];
  return group && view && { group, view };
}
