import { around, type Form } from './forms.ts';
import { mannequin, type Side } from './mannequin.ts';
import type { Piece } from './scene.ts';
import type { Cut } from './surface.ts';

/** A piece whose dye is that of the garment, unless it says otherwise. */
export type Part = Omit<Piece, 'dye'> & Partial<Pick<Piece, 'dye'>>;

/** What one sees of it from either side, each part over those before it. */
export type Garment = Record<Side, readonly Part[]>;

export type Pattern = Omit<Cut, 'form'>;

/** Cuts front and back out of one form. */
export const sew = (form: (side: Side) => Form, front: Pattern, back: Pattern): Garment => ({
  front: [{ form: form('front'), ...front }],
  back: [{ form: form('back'), ...back }],
});

export const trimmed = (garment: Garment, front: readonly Part[], back: readonly Part[] = []): Garment => ({
  front: [...garment.front, ...front],
  back: [...garment.back, ...back],
});

/** The two ends of a string, hanging down in front. */
export const cords = (from: number, to: number): Part => ({
  dye: 'white',
  form: around(mannequin.front, 30),
  outline: `M14 ${from}H19C22 ${from + 40} 24 ${to - 40} 22 ${to}H16C18 ${to - 40} 16 ${from + 40} 14 ${from}Z`,
});
