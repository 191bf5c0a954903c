import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { View } from 'react-native';
import { withAnchor } from './with-anchor';

export const SerializableView = pipe(withAnchor(View), withMediaQuery, withConditional());
