import { useEffect, useState } from 'react';
import { minutesUntil } from './countdown';

/** Looks at the clock once a second until the last minute has begun. */
export function useCountdown(endDate?: string) {
  const [minutes, setMinutes] = useState(() => minutesUntil(endDate));
  const [hasEnded, setEnded] = useState(false);
  useEffect(() => {
    const timer = setInterval(() => {
      const left = minutesUntil(endDate);
      setMinutes(left);
      setEnded(left === 0);
      if (left === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [endDate]);
  return { minutes, hasEnded };
}
