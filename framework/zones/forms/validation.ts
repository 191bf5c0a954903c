import { isOk, ok } from '@framework/cellary/result';
import { makeResolver } from '@framework/query-language/evaluator';
import type { DqlExpression } from '@framework/query-language/tokens';
import { getDataRoots, uniqueRoots } from '@framework/query-language/tools';
import { outputToString } from '@framework/query-language/values';
import type { FieldRegistration } from './actions';

/** Each rule is an expression for what is wrong, if anything is. A rule that can't be evaluated tells why. */
export const toValidation = (
  rules: readonly DqlExpression[],
): Pick<FieldRegistration, 'subscriptionRoots' | 'validate'> => ({
  subscriptionRoots: uniqueRoots(rules.flatMap(getDataRoots)),
  validate(contexts) {
    for (const rule of rules) {
      const [result = ok(undefined)] = makeResolver(rule)(contexts);
      const error = isOk(result) ? result.ok : result.failure;
      if (error) return outputToString(error);
    }
    return undefined;
  },
});
