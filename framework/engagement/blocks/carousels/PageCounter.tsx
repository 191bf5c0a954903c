/*
 * Writes the place of the current slide and the total as text, such as "2 / 4", from the context
 * of the carousel around it.
 */
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useCarouselContext } from './carousel-context';

interface PageCounterProps {
  style?: ViewStyle;
  textStyle?: TextStyle;
}

/** The number of the slide that is in view. */
export function PageCounter({ style, textStyle }: PageCounterProps) {
  // Without a carousel around it, the default of the context gives "1 / 0".
  const { currentItem, totalItems } = useCarouselContext();
  return (
    <View style={style}>
      <Text style={[styles.number, textStyle]}>{`${currentItem} / ${totalItems}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  number: { color: '#000', fontFamily: 'Arial', fontSize: 17, fontWeight: '500', letterSpacing: 1 },
});
