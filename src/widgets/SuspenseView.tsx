import { useAppWindow } from '@platform/app-window';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader, SpinnerType } from './Loader';

interface SuspenseViewProps {
  loading?: boolean;
  children?: ReactNode;
}

/** While loading, a veil with a spinner lies over the children, and over all else in the view around them. */
export function SuspenseView({ loading = false, children }: SuspenseViewProps) {
  const { height } = useAppWindow();
  return (
    <>
      {children}
      {loading && (
        // Over long content, a higher veil would have the spinner out of sight.
        <View aria-busy style={[styles.veil, { maxHeight: height }]}>
          <Loader typeSpinner={SpinnerType.black} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
});
