import { useEdition } from '@framework/components/edition';
import { pictures } from '@framework/components/pictures';
import { toldSize } from '@framework/components/told-size';
import { useWarning } from '@framework/components/use-warning';
import {
  type ComponentRef,
  memo,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

type Field = ComponentRef<typeof TextInput> | null;
type Container = ComponentRef<typeof View> | null;

export interface SearchBarHandle {
  focusInput: () => void;
}

export interface SearchBarProps {
  ref?: Ref<SearchBarHandle>;
  /** Read once: afterwards the text is the shopper's. */
  initialValue?: string;
  /** Shown in place of the bar's own text, which still follows the typing. */
  value?: string | null;
  placeholder?: string;
  accessibilityLabel?: string;
  /** Where the platform has no button to clear a field, the bar draws one, whenever there is a text. */
  clearButtonMode?: TextInputProps['clearButtonMode'];
  /** Over all that the bar tells its field. */
  inputProps?: TextInputProps;
  onChange?: (text: string) => void;
  onSubmit?: (text: string) => void;
  onCancel?: () => void;
  onFocus?: (field: Field, container: Container) => void;
  onBlur?: (field: Field, container: Container) => void;
  shouldClearOnSubmit?: boolean;

  showSearchIcon?: boolean;
  searchIcon?: ImageSourcePropType;
  clearIcon?: ImageSourcePropType;

  /** An icon at the end of the field. It submits, unless it has a press of its own. */
  showRightBtnIcon?: boolean;
  rightBtnIcon?: ImageSourcePropType;
  onRightBtnPress?: () => void;
  rightBtnAccessibilityLabel?: string;

  /** The side of the cancel button; true is right. Without it there is none. */
  showCancel?: boolean | 'left' | 'right';
  /** Otherwise it slides open while the field has the focus. */
  cancelButtonAlwaysVisible?: boolean;
  cancelButtonWidth?: number;
  cancelTitle?: string;
  /** Takes the place of the title. */
  cancelImage?: ImageSourcePropType;
  renderCancelButton?: () => ReactNode;

  showLocator?: boolean;
  locateIcon?: ImageSourcePropType;
  onLocateButtonPress?: () => void;

  style?: StyleProp<ViewStyle>;
  /** Of the frame around the field. */
  containerStyle?: StyleProp<ViewStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
  searchIconStyle?: StyleProp<ImageStyle>;
  clearIconStyle?: StyleProp<ImageStyle>;
  clearIconWrapper?: StyleProp<ViewStyle>;
  rightBtnIconStyle?: StyleProp<ImageStyle>;
  rightBtnStyle?: StyleProp<ViewStyle>;
  cancelTitleStyle?: StyleProp<TextStyle>;
  cancelImageStyle?: StyleProp<ImageStyle>;
  /** Of the cancel button. */
  cancelImageBoxStyle?: StyleProp<ViewStyle>;
  /** Of the view that gives it its width. */
  cancelContainerStyle?: StyleProp<ViewStyle>;
  locateIconStyle?: StyleProp<ImageStyle>;
}

/** A width that slides open and shut. */
function useSlidingWidth(isOpen: boolean, openWidth: number): Animated.Value {
  const toValue = isOpen ? openWidth : 0;
  const [width] = useState(() => new Animated.Value(toValue));
  const target = useRef(toValue);
  useEffect(() => {
    if (target.current === toValue) return;
    target.current = toValue;
    Animated.timing(width, { toValue, duration: 200, useNativeDriver: false }).start();
  }, [width, toValue]);
  return width;
}

/** A field for what to search, with the buttons around it. */
export const SearchBar = memo(function SearchBar(props: SearchBarProps) {
  const { showCancel, showLocator = false, locateIcon, clearButtonMode = 'never' } = props;
  const { i18n, keys } = useEdition();
  const [text, setText] = useState(props.initialValue ?? '');
  const [isFocused, setFocused] = useState(false);
  const [isCancelFocused, setCancelFocused] = useState(false);
  const field = useRef<Field>(null);
  const container = useRef<Container>(null);
  useImperativeHandle(props.ref, () => ({ focusInput: () => field.current?.focus() }), []);

  // On the way to the cancel button, by key or mouse, the field loses the focus: that mustn't shut the button.
  const isCancelOpen = props.cancelButtonAlwaysVisible || isFocused || isCancelFocused;
  const cancelWidth = useSlidingWidth(isCancelOpen, props.cancelButtonWidth || 75);

  useWarning(showLocator && !locateIcon && 'locateIcon is required to show locator');

  const change = (typed: string) => {
    setText(typed);
    props.onChange?.(typed);
  };
  const submit = () => {
    props.onSubmit?.(text);
    field.current?.blur();
    if (props.shouldClearOnSubmit ?? true) setText('');
  };
  const clear = () => {
    field.current?.blur();
    change('');
  };
  const cancel = () => {
    setText('');
    field.current?.blur();
    setCancelFocused(false);
    props.onCancel?.();
  };

  const cancelButton = props.renderCancelButton ? (
    props.renderCancelButton()
  ) : (
    <Animated.View style={[styles.cancelContainer, { width: cancelWidth }, props.cancelContainerStyle]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Cancel search"
        onFocus={() => setCancelFocused(true)}
        onBlur={() => setCancelFocused(false)}
        onPress={cancel}
        style={[styles.cancel, props.cancelImageBoxStyle]}
      >
        {props.cancelImage ? (
          <Image source={props.cancelImage} style={props.cancelImageStyle} />
        ) : (
          <Text numberOfLines={1} style={props.cancelTitleStyle}>
            {props.cancelTitle || 'Cancel'}
          </Text>
        )}
      </TouchableOpacity>
    </Animated.View>
  );

  const isClearable = Boolean(clearButtonMode) && clearButtonMode !== 'never';
  const hasClearButton = Platform.OS !== 'ios' && isClearable && text !== '';
  const rightIcon = props.showRightBtnIcon && props.rightBtnIcon && (
    <Image source={props.rightBtnIcon} resizeMode="contain" style={props.rightBtnIconStyle} />
  );

  return (
    <View ref={container} style={[SearchBarStyles.container, props.style]}>
      <View style={SearchBarStyles.searchBarContainer}>
        {showCancel === 'left' && cancelButton}
        {showLocator && locateIcon && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Locate me"
            onPress={props.onLocateButtonPress}
            style={SearchBarStyles.locateButton}
          >
            <Image
              source={locateIcon}
              resizeMode="contain"
              style={[SearchBarStyles.locateIcon, props.locateIconStyle]}
            />
          </TouchableOpacity>
        )}
        <View style={[SearchBarStyles.inputContainer, props.containerStyle]}>
          {props.showSearchIcon && props.searchIcon && (
            <Image
              source={props.searchIcon}
              resizeMode="contain"
              style={[
                SearchBarStyles.searchIcon,
                isFocused && SearchBarStyles.searchIconFocused,
                props.searchIconStyle,
              ]}
            />
          )}
          <View style={styles.field}>
            <TextInput
              ref={field}
              value={props.value ?? text}
              placeholder={props.placeholder}
              // In a browser it would look like a text that was typed.
              placeholderTextColor="#757575"
              accessibilityLabel={props.accessibilityLabel || 'search bar'}
              clearButtonMode={clearButtonMode}
              // The device's suggestions would lie over the recent searches.
              autoComplete="off"
              textContentType="none"
              returnKeyType="search"
              underlineColorAndroid="transparent"
              onChangeText={change}
              onSubmitEditing={submit}
              onFocus={() => {
                setFocused(true);
                props.onFocus?.(field.current, container.current);
              }}
              onBlur={() => {
                setFocused(false);
                props.onBlur?.(field.current, container.current);
              }}
              style={[
                SearchBarStyles.input,
                styles.input,
                hasClearButton && styles.besideClear,
                toldSize(props.inputTextStyle),
              ]}
              {...props.inputProps}
            />
            {hasClearButton && (
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel="Clear search"
                onPress={clear}
                style={[SearchBarStyles.clearIconWrapper, props.clearIconWrapper]}
              >
                <Image
                  source={props.clearIcon ?? pictures.clear}
                  resizeMode="contain"
                  style={[styles.clearIcon, props.clearIconStyle]}
                />
              </TouchableOpacity>
            )}
          </View>
          {rightIcon && (props.onRightBtnPress || props.onSubmit) ? (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={
                props.rightBtnAccessibilityLabel ||
                i18n.string(keys.tessel.search.actions.search.accessibilityLabel, { value: text })
              }
              onPress={props.onRightBtnPress ?? submit}
              style={[SearchBarStyles.rightButton, props.rightBtnStyle]}
            >
              {rightIcon}
            </TouchableOpacity>
          ) : (
            rightIcon
          )}
        </View>
        {(showCancel === true || showCancel === 'right') && cancelButton}
      </View>
    </View>
  );
});

export const SearchBarStyles = StyleSheet.create({
  container: {},
  searchBarContainer: { flexDirection: 'row', alignItems: 'center' },
  inputContainer: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#333',
  },
  input: { flex: 1, minHeight: 44, paddingHorizontal: 10, fontSize: 14 },
  searchIcon: { width: 30, height: 25, marginLeft: 10, opacity: 0.2 },
  searchIconFocused: { opacity: 1 },
  clearIconWrapper: { position: 'absolute', right: 0 },
  rightButton: { padding: 10 },
  locateButton: {},
  locateIcon: { width: 25, height: 25, marginRight: 10 },
});

const styles = StyleSheet.create({
  /** The clear button lies over its end. */
  field: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // A browser would draw a second frame into the first, in its own style however narrow that is, and would keep
  // the field as wide as twenty letters.
  input: { outlineStyle: 'solid', outlineWidth: 0, minWidth: 0 },
  besideClear: { paddingRight: 30 },
  cancelContainer: { alignSelf: 'stretch', overflow: 'hidden' },
  cancel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  clearIcon: { width: 25, height: 16 },
});
