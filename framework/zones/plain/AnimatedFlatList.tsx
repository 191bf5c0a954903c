import { pipe } from '@framework/cellary/functions';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { Children, type ComponentProps, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Animated } from 'react-native';

type ListProps = Partial<ComponentProps<typeof Animated.FlatList<ReactElement>>> & { children?: ReactNode };

const drawPart = ({ item }: { item: ReactElement }) => item;

/** A document has no functions, so that the parts in it are the items. */
const BaseAnimatedFlatList = ({ children, ...props }: ListProps) => (
  <Animated.FlatList
    // What holds pictures alone can be scrolled by the keyboard, too.
    tabIndex={0}
    data={Children.toArray(children).filter(isValidElement)}
    renderItem={drawPart}
    {...props}
  />
);

export const AnimatedFlatList = pipe(BaseAnimatedFlatList, withMediaQuery, withConditional());
