/**
 * Observable streams. The entry of the package brings along everything that it has, a fifth of what the app
 * loads before its first screen; so the parts that are needed there come from here, one by one.
 */
export { BehaviorSubject } from 'rxjs/internal/BehaviorSubject';
export { firstValueFrom } from 'rxjs/internal/firstValueFrom';
export { Observable } from 'rxjs/internal/Observable';
export { combineLatest } from 'rxjs/internal/observable/combineLatest';
export { merge } from 'rxjs/internal/observable/merge';
export { filter } from 'rxjs/internal/operators/filter';
export { map } from 'rxjs/internal/operators/map';
export { Subject } from 'rxjs/internal/Subject';
export { Subscription } from 'rxjs/internal/Subscription';
export { queueScheduler } from 'rxjs/internal/scheduler/queue';
export type { OperatorFunction } from 'rxjs/internal/types';
