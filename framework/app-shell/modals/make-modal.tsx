import { DialogTitleContext } from '@platform/dialog-title';
import type { Options } from '@platform/navigation';
import { type ComponentType, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** How a modal gives its answer. The first call closes it; later ones do nothing. */
export interface ModalAnswer<Result> {
  resolve: (result: Result) => void;
  reject: (reason?: unknown) => void;
}

export interface ModalOptions {
  /** Of the container around the view. */
  style?: StyleProp<ViewStyle>;
  /** Of what is behind the container. */
  backdropStyle?: StyleProp<ViewStyle>;
  navigationOptions?: Options;
}

/** A view that `showModal` can show. */
export type Modal<Input, Result> = ComponentType<Input & ModalAnswer<Result>> & {
  navigationOptions?: Options;
};

export function makeModal<Input extends object, Result = void>(
  Content: ComponentType<Input & ModalAnswer<Result>>,
  { style, backdropStyle, navigationOptions }: ModalOptions = {},
): Modal<Input, Result> {
  const ModalView: Modal<Input, Result> = (props) => {
    // A sheet is a dialog itself, and has its title there.
    const [titleId, setTitleId] = useState<string>();
    return (
      <View
        role={titleId ? 'dialog' : undefined}
        aria-labelledby={titleId}
        style={[styles.fill, backdropStyle]}
      >
        <View style={[styles.fill, style]}>
          <DialogTitleContext value={setTitleId}>
            <Content {...props} />
          </DialogTitleContext>
        </View>
      </View>
    );
  };
  ModalView.navigationOptions = navigationOptions;
  return ModalView;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
