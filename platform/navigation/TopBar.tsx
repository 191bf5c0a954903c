import { createContext, useCallback, useContext, useMemo } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { barStyle } from './bar-style';
import { pop, pressButton } from './commands';
import { screenOptions } from './options';
import { RegisteredComponent } from './ScreenHost';
import { hasWayBack, screensOf } from './tree';
import type { BarText, ComponentPart, TopBarButton, TopBarOptions } from './types';
import { useNavigationTree } from './use-navigation-store';

type Press = (goBack: () => void) => void;

/** The second press of a double click lands on the bar below; it must not close that screen as well. */
const PRESS_GUARD_MS = 500;
let lastBackPress = Number.NEGATIVE_INFINITY;

const pressOnce: Press = (goBack) => {
  const now = performance.now();
  if (now - lastBackPress < PRESS_GUARD_MS) return;
  lastBackPress = now;
  goBack();
};

const PressContext = createContext<Press>(pressOnce);

/**
 * For the way back in a top bar. Drawn as a button of the native one, it reports a press to the screen of that bar, and
 * runs the given way back when the screen has no handler of its own.
 */
export const useTopBarPress = (): Press => useContext(PressContext);

const drawPart = (id: string, { name, passProps = {} }: ComponentPart) => (
  <RegisteredComponent screen={{ id, name, passProps, options: {} }} />
);

interface ButtonProps {
  button: TopBarButton;
  screenId: string;
  /** Left buttons stand where the way back is: one that the screen doesn't handle goes back. */
  isLeft: boolean;
}

function Button({ button, screenId, isLeft }: ButtonProps) {
  const { id, icon, color, text, accessibilityLabel, component } = button;
  const press = useCallback<Press>(
    (goBack) =>
      pressOnce(() => {
        if (!pressButton({ componentId: screenId, buttonId: id })) goBack();
      }),
    [screenId, id],
  );
  if (component) {
    return (
      <PressContext value={press}>
        <View style={styles.button}>{drawPart(`${screenId}/${id}`, component)}</View>
      </PressContext>
    );
  }
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel ?? text ?? (isLeft ? 'Back' : undefined)}
      hitSlop={12}
      style={styles.button}
      onPress={() => {
        if (isLeft) press(() => void pop(screenId));
        else pressButton({ componentId: screenId, buttonId: id });
      }}
    >
      {icon ? (
        <Image source={icon} resizeMode="contain" tintColor={color} style={styles.icon} />
      ) : (
        <Text style={{ color }}>{text}</Text>
      )}
    </Pressable>
  );
}

function Line({ id, line, heading }: { id: string; line?: BarText; heading?: boolean }) {
  if (line?.component) return drawPart(id, line.component);
  if (!line?.text) return null;
  const { text, alignment, component, ...style } = line;
  return (
    <Text
      numberOfLines={1}
      role={heading ? 'heading' : undefined}
      style={[style, { textAlign: alignment === 'center' ? 'center' : 'left' }]}
    >
      {text}
    </Text>
  );
}

function backButton(bar: TopBarOptions, isNeeded: boolean): TopBarButton[] {
  const { visible = true, icon, color, showTitle, title = 'Back' } = bar.backButton ?? {};
  if (!isNeeded || !visible) return [];
  const { accessibilityLabel = title } = bar.backButton ?? {};
  return [{ id: 'back', icon, color, text: showTitle || !icon ? title : undefined, accessibilityLabel }];
}

/** The bar of the screen with this id. */
export function TopBar({ id }: { id: string }) {
  const tree = useNavigationTree();
  const insets = useSafeAreaInsets();
  const screen = screensOf(tree).find((one) => one.id === id);
  const bar = (screen && screenOptions(tree, screen).topBar) ?? {};
  const left = bar.leftButtons?.length ? bar.leftButtons : backButton(bar, hasWayBack(tree, id));
  const style = useMemo(
    () => [
      styles.bar,
      { paddingTop: insets.top, height: barStyle.height + insets.top },
      { backgroundColor: bar.background?.color },
      !bar.noBorder && styles.border,
      bar.elevation ? { elevation: bar.elevation } : null,
    ],
    [insets.top, bar.background?.color, bar.noBorder, bar.elevation],
  );
  return (
    <View style={style}>
      <View style={styles.side}>
        {left.map((button) => (
          <Button key={button.id} button={button} screenId={id} isLeft />
        ))}
      </View>
      <View style={styles.middle}>
        <Line id={`${id}/title`} line={bar.title} heading />
        <Line id={`${id}/subtitle`} line={bar.subtitle} />
      </View>
      <View style={[styles.side, styles.right]}>
        {bar.rightButtons?.map((button) => (
          <Button key={button.id} button={button} screenId={id} isLeft={false} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: barStyle,
  border: { borderBottomColor: '#dbdbdb' },
  side: { flexDirection: 'row', alignItems: 'center', minWidth: 64, paddingHorizontal: 12 },
  right: { justifyContent: 'flex-end' },
  middle: { flex: 1 },
  button: { minWidth: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 24, height: 24 },
});
