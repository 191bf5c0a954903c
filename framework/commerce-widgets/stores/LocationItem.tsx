/*
 * Draws a store as a row made of an image, details, a link, icons and a button below. The format
 * is looked up first, and the record it gives decides which of these parts may appear. Two checks
 * then hold that record against the props: a problem with the link empties the row, while one with
 * the bottom button costs only that button. The first problem found is passed on as the warning.
 */
import type { CommerceAddress } from '@framework/commerce/records';
import { Button } from '@framework/components/buttons/Button';
import { forgiving } from '@framework/components/forgiving';
import { toldSize } from '@framework/components/told-size';
import { useWarning } from '@framework/components/use-warning';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { type LocationIconName, locationFormat } from './location-formats';
import { type Distance, formatAddress, formatDistance, formatHours, type OpeningHours } from './store-texts';

/**
 * No prop is required by type, since the needs differ by format; they are checked while rendering.
 */
interface LocationItemProps {
  /** "1" to "11". */
  format?: string;
  locationName?: string;
  address?: Pick<CommerceAddress, 'address1' | 'city'>;
  /**
   * Without it the icon to navigate has no text, and the details lose the whole line, city
   * included.
   */
  distance?: Distance;
  /** "full" writes the unit out. */
  distanceFormat?: string;
  hours?: readonly OpeningHours[];
  /** "1" to "3". */
  hourFormat?: string;
  /**
   * Without a number the link is left out silently, yet a format with that link still requires its
   * handler.
   */
  phone?: string;
  /** An icon is drawn only where it is given. */
  navIcon?: ImageSourcePropType;
  onNavButtonPress?: () => void;
  phoneIcon?: ImageSourcePropType;
  /**
   * Required only where the format has the phone link; a phone icon without it is drawn and brings
   * no warning.
   */
  onPhoneButtonPress?: () => void;
  /**
   * Drawn only in the formats "7" to "10".
   */
  storeImage?: ImageSourcePropType;
  buttonTitle?: string;
  /**
   * Serves both the link of format "11" and the button below the row; no format has the two
   * together.
   */
  onButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<ViewStyle>;
  linkTitleStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTitleStyle?: StyleProp<TextStyle>;
}

/**
 * Taken from the function's result because the record's own type isn't exported.
 */
type Format = ReturnType<typeof locationFormat>;

/** What the format can't do without. */
function missingForRow({ link }: Format, props: LocationItemProps): string | undefined {
  // The first problem ends the check, so a format "11" with neither handler nor title names only
  // the handler. Undefined means that the row can be drawn.
  if (link === 'phone' && !props.onPhoneButtonPress) return 'onPhoneButtonPress is required for this format';
  if (link === 'button' && !props.onButtonPress) return 'onButtonPress is required for this format';
  if (link === 'button' && !props.buttonTitle) return 'buttonTitle is required for this format';
}

/**
 * What the button below the row can't do without. An empty title counts as missing.
 */
function missingForButton({ hasButton }: Format, props: LocationItemProps): string | undefined {
  if (hasButton && !props.onButtonPress) return 'onButtonPress must be specified to display bottom button';
  if (hasButton && !props.buttonTitle) return 'buttonTitle is required for this format';
}

/** A store as a row of a list, in one of eleven formats. */
export const LocationItem = forgiving(function LocationItem(props: LocationItemProps) {
  // The empty name keeps the word "undefined" out of the icons' labels.
  const { locationName = '', address, hours = [], distance, phone, storeImage, textStyle } = props;
  const format = locationFormat(props.format);
  const distanceText = distance && formatDistance(distance, props.distanceFormat);
  const rowProblem = missingForRow(format, props);
  const buttonProblem = missingForButton(format, props);
  // Has to stay above the early return, because React needs the same hooks to run in every render.
  useWarning(rowProblem ?? buttonProblem);
  if (rowProblem) return <View style={[LocationItemStyles.container, props.style]} />;

  // The two names for navigating differ only in the text below the icon. The name is also the key,
  // so a format must not list the same one twice.
  const drawIcon = (name: LocationIconName) =>
    name === 'phone' ? (
      <LocationIcon
        key={name}
        label={`Call ${locationName}`}
        icon={props.phoneIcon}
        style={LocationItemStyles.phoneIconContainer}
        onPress={props.onPhoneButtonPress}
      />
    ) : (
      <LocationIcon
        key={name}
        label={`Start navigating to ${locationName}`}
        icon={props.navIcon}
        text={name === 'navigateWithDistance' ? distanceText : undefined}
        style={LocationItemStyles.navIconContainer}
        onPress={props.onNavButtonPress}
      />
    );
  const link = {
    link: true,
    style: [LocationItemStyles.linkButton, toldSize(props.linkStyle)],
    titleStyle: [LocationItemStyles.linkButtonText, props.linkTitleStyle],
  };
  // The details join distance and city, as in "2.5 km | Sydney"; without a city the filter leaves
  // "2.5 km" and no separator. A format that names no iconsStyle gets the plain right column. When
  // the bottom button has a problem, its section still stands there empty and keeps its margin.
  return (
    <View style={[LocationItemStyles.container, props.style]}>
      <View style={LocationItemStyles.topSection}>
        {format.hasImage && storeImage && <Image source={storeImage} style={LocationItemStyles.storeImage} />}
        <View style={LocationItemStyles.leftSection}>
          <View accessible style={LocationItemStyles.storeDetailContainer}>
            <Text style={[LocationItemStyles.locationName, props.titleStyle]}>{locationName}</Text>
            <Text style={textStyle}>{address && formatAddress(address)}</Text>
            {format.tellsDistance && distanceText && (
              <Text style={textStyle}>{[distanceText, address?.city].filter(Boolean).join(' | ')}</Text>
            )}
            <Text style={textStyle}>{formatHours(hours, new Date(), props.hourFormat)}</Text>
          </View>
          {format.link === 'phone' && phone && (
            <Button
              {...link}
              title={phone}
              accessibilityLabel={`call ${phone}`}
              onPress={props.onPhoneButtonPress}
            />
          )}
          {format.link === 'button' && (
            <Button {...link} title={props.buttonTitle} onPress={props.onButtonPress} />
          )}
        </View>
        <View style={LocationItemStyles[format.iconsStyle ?? 'rightSection']}>
          {format.icons.map(drawIcon)}
        </View>
      </View>
      {format.hasButton && (
        <View style={LocationItemStyles.bottomSection}>
          {!buttonProblem && (
            <Button
              title={props.buttonTitle}
              style={props.buttonStyle}
              titleStyle={props.buttonTitleStyle}
              onPress={props.onButtonPress}
            />
          )}
        </View>
      )}
    </View>
  );
});

interface LocationIconProps {
  label: string;
  icon?: ImageSourcePropType;
  /** Below the icon. */
  text?: string;
  style: ViewStyle;
  onPress?: () => void;
}

/**
 * The text is used twice: with "2.5 km" the label becomes "Start navigating to Harbour Arcade, 2.5
 * km", and the same words stand below the icon.
 */
const LocationIcon = ({ label, icon, text, style, onPress }: LocationIconProps) =>
  icon && (
    <TouchableOpacity
      accessibilityRole="button"
      // In some formats nothing else tells the distance.
      accessibilityLabel={text ? `${label}, ${text}` : label}
      style={style}
      onPress={onPress}
    >
      <Image source={icon} resizeMode="contain" style={LocationItemStyles.icon} />
      {text && <Text style={LocationItemStyles.distance}>{text}</Text>}
    </TouchableOpacity>
  );

/**
 * The vertical containers keep React Native's default column, where their minimum height leaves
 * room to push the icons apart.
 */
const twoIcons: ViewStyle = { justifyContent: 'space-between', alignItems: 'center' };

/**
 * The containers for two icons must keep the names that the formats give as iconsStyle, since the
 * row looks them up by that string.
 */
export const LocationItemStyles = StyleSheet.create({
  container: { padding: 15 },
  topSection: { flexDirection: 'row', alignItems: 'center' },
  leftSection: { flex: 1 },
  rightSection: { width: 100, alignItems: 'flex-end' },
  bottomSection: { marginTop: 15 },
  twoIconsContainer: { ...twoIcons, flexDirection: 'row', width: 80 },
  twoIconsContainerVertical: { ...twoIcons, minHeight: 75 },
  twoIconsContainerVerticalTall: { ...twoIcons, minHeight: 90 },
  storeDetailContainer: { paddingRight: 10 },
  locationName: { fontSize: 15, fontWeight: 'bold' },
  navIconContainer: { alignItems: 'center' },
  phoneIconContainer: { alignItems: 'center' },
  icon: { width: 30, height: 30 },
  distance: { marginTop: 5, textAlign: 'center' },
  storeImage: { width: 80, height: 80, marginRight: 10 },
  linkButton: { alignItems: 'flex-start', width: 130, minHeight: 25, paddingHorizontal: 0 },
  linkButtonText: { fontSize: 14, textAlign: 'left', textDecorationLine: 'underline' },
  /** For owners: the row has no use for it. */
  link: { color: 'blue' },
});
