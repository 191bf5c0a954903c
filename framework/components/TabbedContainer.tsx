/*
 * Draws a row of touchable tabs and, below it, whatever the selected tab's renderContent returns.
 * The selected index is state of its own: a press stores it first and then tells onTabSwitch, so a
 * parent can follow the choice but has no prop to steer it.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { forgiving } from './forgiving';

interface Tab {
  tab: ReactNode;
  /** Shown in its place while the tab is selected. */
  activeTab: ReactNode;
  /**
   * Called at each drawing, for the selected tab alone. Without it the place below the row stays
   * empty.
   */
  renderContent?: () => ReactNode;
}

interface TabbedContainerProps {
  tabs?: readonly Tab[];
  initialIndex?: number;
  onTabSwitch?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabTouchableStyle?: StyleProp<ViewStyle>;
}

/** A row of tabs over the content of the selected one. */
export const TabbedContainer = forgiving(function TabbedContainer({
  tabs = [],
  initialIndex = 0,
  onTabSwitch,
  style,
  tabContainerStyle,
  tabTouchableStyle,
}: TabbedContainerProps) {
  // A later change of initialIndex moves nothing. An index past the end, such as 3 with two tabs,
  // marks no tab and shows no content.
  const [selected, setSelected] = useState(initialIndex);
  const select = (index: number) => {
    setSelected(index);
    onTabSwitch?.(index);
  };
  return (
    <View style={style}>
      <View role="tablist" style={[styles.tabs, tabContainerStyle]}>
        {tabs.map(({ tab, activeTab }, index) => (
          <TouchableOpacity
            key={String(index)}
            accessibilityRole="tab"
            aria-selected={index === selected}
            style={[styles.tab, tabTouchableStyle]}
            onPress={() => select(index)}
          >
            {index === selected ? activeTab : tab}
          </TouchableOpacity>
        ))}
      </View>
      {tabs[selected]?.renderContent?.()}
    </View>
  );
});

const styles = StyleSheet.create({ tabs: { flexDirection: 'row' }, tab: { flex: 1 } });
