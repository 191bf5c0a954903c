import { loadOnce } from '@framework/load-once';
import { type ComponentType, useEffect, useState } from 'react';

interface LoadedProps<Props> {
  load: () => Promise<ComponentType<Props>>;
  input: Props;
}

function Loaded<Props extends object>({ load, input }: LoadedProps<Props>) {
  const [{ Content, error }, setLoaded] = useState<{ Content?: ComponentType<Props>; error?: unknown }>({});
  useEffect(() => {
    load().then(
      (component) => setLoaded({ Content: component }),
      (reason) => setLoaded({ error: reason }),
    );
  }, [load]);
  // For the boundary of the frame, which may offer another try.
  if (error) throw error;
  return Content ? <Content {...input} /> : null;
}

/** A part of the frame that comes after the first screen. */
export function loadedPart<Props extends object>(load: LoadedProps<Props>['load']): ComponentType<Props> {
  const loadPart = loadOnce(load);
  return (props) => <Loaded load={loadPart} input={props} />;
}
