import { Loading } from '@framework/components/Loading';
import {
  border,
  type ColorRole,
  darken,
  palette as kitPalette,
  type Palette,
} from '@framework/components/theme';
import { toldSize } from '@framework/components/told-size';
import { memo, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableHighlight,
  type TouchableHighlightProps,
  View,
  type ViewStyle,
} from 'react-native';
import { HitSlop } from './HitSlop';

/** A button is higher where its title needs more room. */
const sizes = {
  small: { minHeight: 28, fontSize: 12 },
  medium: { minHeight: 38, fontSize: 14 },
  large: { minHeight: 48, fontSize: 18 },
};

export interface ButtonProps
  extends Pick<
    TouchableHighlightProps,
    | 'onPress'
    | 'onLongPress'
    | 'disabled'
    | 'hitSlop'
    | 'underlayColor'
    | 'accessibilityLabel'
    | 'accessibilityRole'
    | 'style'
  > {
  title?: string;
  /** Other titles, of which the one at the index `selectedTitleState` is shown, if there is one. */
  dynamicTitleStates?: readonly (string | null | undefined)[];
  selectedTitleState?: number;
  /** The role in the palette that the button is drawn in. */
  color?: ColorRole;
  /** Replaces the kit's palette for the life of the button. */
  palette?: Palette;
  /** An outline instead of a filled button. */
  light?: boolean;
  /** The title alone. */
  link?: boolean;
  size?: keyof typeof sizes;
  /** As wide as there is room. */
  full?: boolean;
  loading?: boolean;
  icon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Of the row that holds icon and title. */
  viewStyle?: StyleProp<ViewStyle>;
}

const partnerOf = (role: ColorRole) => `on${role[0]?.toUpperCase()}${role.slice(1)}` as keyof Palette;

export const Button = memo(function Button({
  title,
  dynamicTitleStates,
  selectedTitleState = -1,
  color = 'primary',
  palette = kitPalette,
  light = false,
  link = false,
  size = 'medium',
  full = false,
  loading = false,
  icon,
  iconStyle,
  titleStyle,
  viewStyle,
  accessibilityLabel = title,
  underlayColor,
  style,
  ...touchable
}: ButtonProps) {
  const [colors] = useState(palette);
  const isBare = light || link;
  // A stored layout may name a role that there isn't.
  const role = color in colors ? color : 'primary';
  const titleColor = colors[isBare ? role : partnerOf(role)];
  // Or a size: the button is as large as its content then.
  const { minHeight, fontSize }: Partial<(typeof sizes)[typeof size]> = { ...sizes[size] };
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      // Phones read the one, browsers the other.
      accessibilityState={{ busy: loading }}
      aria-busy={loading}
      underlayColor={underlayColor ?? darken(colors[role], 15)}
      {...touchable}
      style={[
        ButtonStyles.container,
        { minHeight, backgroundColor: isBare ? 'transparent' : colors[role] },
        light && { borderColor: colors[role], borderWidth: border.width },
        full && ButtonStyles.full,
        toldSize(style),
      ]}
    >
      <View style={ButtonStyles.buttonInner}>
        <HitSlop room={touchable.hitSlop} />
        {loading ? (
          <Loading color={titleColor} />
        ) : (
          <View style={[ButtonStyles.buttonView, styles.content, viewStyle]}>
            {icon && <Image source={icon} style={[ButtonStyles.icon, iconStyle]} />}
            <Text style={[ButtonStyles.text, styles.title, { color: titleColor, fontSize }, titleStyle]}>
              {dynamicTitleStates?.[selectedTitleState] ?? title}
            </Text>
          </View>
        )}
      </View>
    </TouchableHighlight>
  );
});

const row: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  flex: 1,
  flexBasis: 'auto',
  flexDirection: 'row',
};

export const ButtonStyles = StyleSheet.create({
  // The button's edges are those that a `hitSlop` is measured from.
  buttonInner: { ...row, position: 'static' },
  buttonView: row,
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    paddingHorizontal: 10,
    paddingVertical: 4,
  },
  full: { flex: 1, flexBasis: 'auto', width: '100%' },
  icon: { marginRight: 5 },
  text: { textAlign: 'center' },
});

const styles = StyleSheet.create({
  // On phones, a button whose content may grow is as wide as it can be.
  content: { flex: 0, flexShrink: 1 },
  title: { flexShrink: 1 },
});
