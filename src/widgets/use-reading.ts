import { logError } from '@src/common/log-error';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Has something read anew when the screen opens, and again when it asks for that. What other screens may change while
 * this one lies below them takes `useArrivalEffect`.
 */
export function useReading(request: () => Promise<unknown>) {
  const [isReading, setReading] = useState(true);
  const read = async () => {
    setReading(true);
    await request().catch(logError);
    setReading(false);
  };
  const readAtFirst = useEffectEvent(read);
  useEffect(() => {
    void readAtFirst();
  }, []);
  return { isReading, read };
}
