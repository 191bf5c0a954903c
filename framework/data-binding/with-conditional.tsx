import { isOk } from '@framework/cellary/result';
import type { DataContexts } from '@framework/query-language/contexts';
import { makeResolver, resolveToData } from '@framework/query-language/evaluator';
import { getDataRoots, isExpression } from '@framework/query-language/tools';
import { type ComponentType, type FunctionComponent, useMemo } from 'react';
import { useSelectiveContext } from './selective-context';

interface Conditions {
  if?: unknown;
  else?: unknown;
}

/** What `if` asks for must be there, else what `else` asks for must not. A condition that fails hides. */
function isShown({ if: condition, else: opposite }: Conditions, contexts: DataContexts): boolean {
  const asked = isExpression(condition) ? condition : opposite;
  if (!isExpression(asked)) return true;
  const answer = resolveToData()(makeResolver(asked)(contexts));
  return isOk(answer) && Boolean(answer.ok) === (asked === condition);
}

/** Lets a document tell when a component shows. */
export const withConditional =
  () =>
  <Props extends object>(Shown: ComponentType<Props>): FunctionComponent<Props & Conditions> =>
    function Conditional(props) {
      const roots = useMemo(
        () => [props.if, props.else].filter(isExpression).flatMap(getDataRoots),
        [props.if, props.else],
      );
      const contexts = useSelectiveContext(roots);
      return useMemo(() => isShown(props, contexts) && <Shown {...props} />, [props, contexts]);
    };
