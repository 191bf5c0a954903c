import { useAppWindow } from '@platform/app-window';
import { SuspenseView } from '@src/widgets/SuspenseView';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const TABLET_WIDTH = 768;

interface FormColumnProps {
  /** Holds the form still under a spinner. */
  isBusy?: boolean;
  children: ReactNode;
}

/** The column in the middle of a screen or a modal, in which a form stands. */
export function FormColumn({ isBusy, children }: FormColumnProps) {
  const { width } = useAppWindow();
  return (
    <View style={[styles.column, width >= TABLET_WIDTH && styles.wide]}>
      <SuspenseView loading={isBusy}>{children}</SuspenseView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: 335, maxWidth: '90%', paddingVertical: 30 },
  wide: { width: 400 },
});
