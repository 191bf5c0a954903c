/** How far a finger has moved, in points. */
export interface Drag {
  dx: number;
  dy: number;
}

/** Less than that is the tremble of a tap. */
const START = 7;

export const isDrag = ({ dx, dy }: Drag) => Math.max(Math.abs(dx), Math.abs(dy)) >= START;

export const goesUp = ({ dx, dy }: Drag) => dy <= -START && Math.abs(dx) < START;

/** Far enough to open what is swiped. */
export const isSwipeUp = ({ dy }: Drag) => dy <= -50;
