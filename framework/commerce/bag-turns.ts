import { oncePer } from '@framework/once-per';
import { TaskQueue } from '@framework/task-queue';

/** Of two changes at once, a shop may put each into a bag of its own, or refuse one. So they take turns. */
export const bagTurnsOf = oncePer((_shop: object) => new TaskQueue());
