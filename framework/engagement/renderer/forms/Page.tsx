/*
 * Draws its children in a view that doesn't scroll, and after them the way back if the screen asks
 * for one. A button that the screen draws itself takes precedence over the arrow.
 */
import { BackButton } from '@framework/engagement/renderer/BackButton';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface PageProps {
  screen: ScreenProps;
  children: ReactNode;
}

/** Content that stands where it is, with an arrow back if it is a story. */
export function Page({ screen, children }: PageProps) {
  const {
    json,
    id,
    discoverPath,
    noScrollView,
    containerStyle,
    backButton,
    renderBackButton,
    handleBackPress,
  } = screen;
  const drawBack = () =>
    renderBackButton ? (
      renderBackButton(handleBackPress)
    ) : (
      <BackButton
        id={id}
        discoverPath={discoverPath}
        style={json.backArrow}
        backArrowPosition={json.backArrowPosition}
        backArrowPositionStyle={screen.backArrowPositionStyle}
      />
    );
  // With noScrollView the view is only as high as its content, to fit into a page that scrolls
  // around it. The style from the record comes last and wins over that of the screen.
  return (
    <View style={[styles.ground, !noScrollView && styles.fill, containerStyle, json.containerStyle]}>
      {children}
      {backButton && drawBack()}
    </View>
  );
}

const styles = StyleSheet.create({ ground: { backgroundColor: '#fff' }, fill: { flex: 1 } });
