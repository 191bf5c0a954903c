import { type FunctionComponent, memo, type ReactNode } from 'react';

const hasGaps = (value: unknown): value is unknown[] => Array.isArray(value) && value.includes(null);

/** By the list as it was given: a new one each time would count as another input. */
const filled = new WeakMap<unknown[], unknown[]>();

function withoutGaps(list: unknown[]): unknown[] {
  const known = filled.get(list) ?? list.filter((entry) => entry !== null);
  filled.set(list, known);
  return known;
}

/** The same record where there is nothing to take away. */
function present<Props extends object>(props: Props, answers: readonly (keyof Props)[]): Props {
  if (!Object.values(props).some((value) => value === null || hasGaps(value))) return props;
  const inputs: Partial<Record<keyof Props, unknown>> = { ...props };
  for (const name in props) {
    if (answers.includes(name)) continue;
    const value = inputs[name];
    if (value === null) delete inputs[name];
    else if (hasGaps(value)) inputs[name] = withoutGaps(value);
  }
  return inputs as Props;
}

/**
 * A component of the kit that takes null for no input at all, and passes over nulls in a list, for published scripts
 * hand on what a service has left empty. Only for the inputs named here null is an answer.
 */
export const forgiving =
  <Props extends object, Drawn>(draw: (props: Props) => Drawn, ...answers: (keyof Props)[]) =>
  (props: Props): Drawn =>
    draw(present(props, answers));

/** The same for one that is drawn again only when an input changes. */
export const forgivingMemo = <Props extends object>(
  draw: (props: Props) => ReactNode,
  ...answers: (keyof Props)[]
) => memo<FunctionComponent<Props>>(forgiving(draw, ...answers));
