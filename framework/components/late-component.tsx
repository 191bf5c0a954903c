import { type ComponentType, type FunctionComponent, startTransition, useEffect, useState } from 'react';

/** A component whose code comes with its first showing. After a failure, the next showing asks for it again. */
export function lateComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): FunctionComponent<Props> {
  let loaded: ComponentType<Props> | undefined;
  return (props) => {
    const [state, setState] = useState<{ Component?: ComponentType<Props>; error?: unknown }>({
      Component: loaded,
    });
    const { Component, error } = state;
    useEffect(() => {
      if (Component) return;
      load().then(
        (component) => {
          loaded = component;
          startTransition(() => setState({ Component: component }));
        },
        (reason) => setState({ error: reason }),
      );
    }, [Component]);
    // For the boundary around it, which offers another try.
    if (error) throw error;
    return Component ? <Component {...props} /> : null;
  };
}
