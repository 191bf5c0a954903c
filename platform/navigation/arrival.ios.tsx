import type { SamePort } from '@platform/port';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';

export type Port = SamePort<typeof import('./arrival'), typeof import('./arrival.ios')>;

const ArrivalContext = createContext(true);

export const useHasArrived = () => use(ArrivalContext);

/** In milliseconds. A screen that never says that it stands must not keep its sheets for ever. */
const PATIENCE = 1000;

export function Arrival({ children }: PropsWithChildren) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    const arrive = () => setArrived(true);
    const timer = setTimeout(arrive, PATIENCE);
    const stop = navigation.addListener('transitionEnd', arrive);
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [navigation]);
  return <ArrivalContext value={hasArrived}>{children}</ArrivalContext>;
}
