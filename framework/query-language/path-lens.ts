/*
 * Builds steps that lead from a value to a part of it; a step that fails ends the way there.
 */
import { flatMap, ok, type Result } from '@framework/cellary/result';
import type { DqlValue } from './tokens';
import { memberOf } from './values';

/** The way from a value to one in it. */
export interface PathLens {
  get: (value: DqlValue) => Result<DqlValue, string>;
}

export const id: PathLens = { get: ok };

export const fromPath = (name: string): PathLens => ({ get: (value) => ok(memberOf(value, name)) });

/**
 * The later step is given first: `composeLens(b)(a)` reads with `a` and hands what it finds to
 * `b`.
 */
export const composeLens =
  (next: PathLens) =>
  (lens: PathLens): PathLens => ({ get: (value) => flatMap(next.get)(lens.get(value)) });
