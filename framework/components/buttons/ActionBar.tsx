import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ActionBarProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Between two neighbours, in points. */
  separatorWidth?: number;
}

/** Children side by side in equal widths. An empty one takes no width but keeps its gap. */
export function ActionBar({ children, style, separatorWidth }: ActionBarProps) {
  const last = Children.count(children) - 1;
  return (
    <View style={[styles.row, style]}>
      {Children.map(children, (child, index) => (
        <Fragment>
          {isValidElement<{ style?: StyleProp<ViewStyle> }>(child)
            ? cloneElement(child, { style: [styles.child, child.props.style] })
            : child}
          {index < last && <View style={{ width: separatorWidth || 15 }} />}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  child: { flex: 1 },
});
