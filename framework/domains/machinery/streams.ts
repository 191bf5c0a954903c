/** Apart from those of the app's start, which would load these too. */

export { of } from 'rxjs/internal/observable/of';
export { mergeMap } from 'rxjs/internal/operators/mergeMap';
export { takeUntil } from 'rxjs/internal/operators/takeUntil';
export { withLatestFrom } from 'rxjs/internal/operators/withLatestFrom';
