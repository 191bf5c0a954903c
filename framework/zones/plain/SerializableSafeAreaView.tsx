import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { SafeAreaView } from 'react-native-safe-area-context';
import { withAnchor } from './with-anchor';

export const SerializableSafeAreaView = pipe(withAnchor(SafeAreaView), withMediaQuery, withConditional());
