import { useAnnouncement } from '@framework/components/use-announcement';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Tooltip, type TooltipProps } from './Tooltip';

interface TooltipAnchorProps extends Omit<TooltipProps, 'style'> {
  /** What is explained, for a screen reader. */
  'aria-label': string;
  /** The explanation. */
  text: string;
  /** The same laid out in another way than as one text. */
  content?: ReactNode;
  /** With these two the owner decides whether it shows. */
  show?: boolean;
  handleChange?: (show: boolean) => void;
  /** Milliseconds after which it hides by itself. */
  timeout?: number;
  /** Of the tooltip. */
  width?: number;
  textStyle?: StyleProp<TextStyle>;
  tooltipStyle?: StyleProp<ViewStyle>;
  /** Of what is pressed. */
  style?: StyleProp<ViewStyle>;
  /** What is pressed. */
  children: ReactNode;
}

/** Shows a tooltip or hides it at each press: above itself, or below where the arrow is at the top. */
export function TooltipAnchor({
  'aria-label': label,
  text,
  content,
  show,
  handleChange,
  timeout,
  width = 200,
  textStyle,
  tooltipStyle,
  style,
  children,
  ...tooltip
}: TooltipAnchorProps) {
  const [isOpen, setOpen] = useState(false);
  const isShown = show ?? isOpen;
  const change = handleChange ?? setOpen;

  const hide = useEffectEvent(() => change(false));
  useEffect(() => {
    if (!isShown || !timeout) return;
    const timer = setTimeout(() => hide(), timeout);
    return () => clearTimeout(timer);
  }, [isShown, timeout]);

  useAnnouncement(isShown ? text : undefined);
  return (
    <View style={style}>
      <Touchable reach={10} aria-label={label} aria-expanded={isShown} onPress={() => change(!isShown)}>
        {children}
      </Touchable>
      <Tooltip
        positionX="left"
        positionY="bottom"
        {...tooltip}
        show={isShown}
        style={[tooltip.positionY === 'top' ? styles.below : styles.above, { width }, tooltipStyle]}
      >
        {content ?? <BrandText style={textStyle}>{text}</BrandText>}
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  // The arrow stands over the anchor and just clear of it.
  above: { bottom: '100%', left: -14, marginBottom: 10 },
  below: { top: '100%', left: -14, marginTop: 10 },
});
