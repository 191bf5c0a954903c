// Published documents come from outside: nothing in them may hold the app up.

/** How deep groups and arguments may lie in each other. */
export const MAX_DEPTH = 100;

/** The longest text that a pipe may make, or that values may join to. */
export const MAX_TEXT_LENGTH = 100_000;

/** A text that grows piece by piece, and throws before it is too long. */
export class LimitedText {
  private text = '';

  add(piece: string): void {
    if (this.text.length + piece.length > MAX_TEXT_LENGTH) throw new RangeError('The text is too long');
    this.text += piece;
  }

  toString = (): string => this.text;
}
