import { type FunctionComponent, memo, type ReactNode } from 'react';

/** The same record where there is nothing to take away. */
function withoutNulls<Props extends object>(props: Props, answers: readonly (keyof Props)[]): Props {
  if (!Object.values(props).includes(null)) return props;
  const inputs = { ...props };
  for (const name in inputs) {
    if (inputs[name] === null && !answers.includes(name)) delete inputs[name];
  }
  return inputs;
}

/**
 * A component of the kit that takes null for no input at all, for published scripts hand on what a service has left
 * empty. Only for the inputs named here null is an answer.
 */
export const forgiving =
  <Props extends object, Drawn>(draw: (props: Props) => Drawn, ...answers: (keyof Props)[]) =>
  (props: Props): Drawn =>
    draw(withoutNulls(props, answers));

/** The same for one that is drawn again only when an input changes. */
export const forgivingMemo = <Props extends object>(
  draw: (props: Props) => ReactNode,
  ...answers: (keyof Props)[]
) => memo<FunctionComponent<Props>>(forgiving(draw, ...answers));
