/*
 * Gathers the pipes of the five groups into one map, built once on loading, and looks them up by
 * exact name.
 */
import { fail, ok, type Result } from '@framework/cellary/result';
import { conversionPipes } from './conversion';
import { datePipes } from './dates';
import type { PipeDescriptor } from './descriptor';
import { logicPipes } from './logic';
import { mathPipes } from './math';
import { stringPipes } from './strings';

const descriptors = [...conversionPipes, ...datePipes, ...mathPipes, ...stringPipes, ...logicPipes];

/**
 * An alias leads to the same descriptor as the identifier: mod and modulo are one pipe. If a name
 * occurs twice, the later descriptor wins.
 */
const byName: ReadonlyMap<string, PipeDescriptor> = new Map(
  descriptors.flatMap((pipe) =>
    [pipe.identifier, ...(pipe.aliases ?? [])].map((name) => [name, pipe] as const),
  ),
);

/** All pipes by the names that expressions call them by. */
export const getPipesMap = () => byName;

export function findPipe(name: string): Result<PipeDescriptor, string> {
  const pipe = byName.get(name);
  return pipe ? ok(pipe) : fail(`Pipe not found: ${name}`);
}
