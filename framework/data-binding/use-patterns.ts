import { arePatternsLoaded, hasPatterns, loadPatterns } from '@framework/query-language/pattern';
import { useEffect, useMemo, useState } from 'react';

/**
 * Whether the patterns of an expression can be read. Those that a document announces come with its page. Here they are
 * brought for expressions that were texts until now.
 */
export function usePatterns(expression: unknown): boolean {
  const isNeeded = useMemo(() => hasPatterns(expression), [expression]);
  const [isLoaded, setLoaded] = useState(arePatternsLoaded);
  useEffect(() => {
    if (!isNeeded || isLoaded) return;
    loadPatterns().then(
      () => setLoaded(true),
      (error) => console.warn('An expression goes without its patterns', error),
    );
  }, [isNeeded, isLoaded]);
  return isLoaded || !isNeeded;
}
