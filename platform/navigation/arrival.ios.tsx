import type { SamePort } from '@platform/port';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';

export type Port = SamePort<typeof import('./arrival'), typeof import('./arrival.ios')>;

const ArrivalContext = createContext(true);

export const useHasArrived = () => use(ArrivalContext);

export function Arrival({ children }: PropsWithChildren) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => navigation.addListener('transitionEnd', () => setArrived(true)), [navigation]);
  return <ArrivalContext value={hasArrived}>{children}</ArrivalContext>;
}
