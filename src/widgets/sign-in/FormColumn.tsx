import { useAppWindow } from '@platform/app-window';
import { Form } from '@platform/form';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const TABLET_WIDTH = 768;

interface FormColumnProps {
  /** Holds the form still while it is sent. The spinner is on the button that was pressed, and so in sight. */
  isBusy?: boolean;
  /** Sends the form. Without it, the column holds none of its own. */
  onSubmit?: () => unknown;
  children: ReactNode;
}

/** The column in the middle of a screen or a modal, in which a form stands. */
export function FormColumn({ isBusy = false, onSubmit, children }: FormColumnProps) {
  const { width } = useAppWindow();
  return (
    <View
      aria-busy={isBusy}
      style={[styles.column, width >= TABLET_WIDTH && styles.wide, isBusy && styles.busy]}
    >
      {onSubmit ? <Form onSubmit={onSubmit}>{children}</Form> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignSelf: 'center', width: 335, maxWidth: '90%', paddingVertical: 30 },
  wide: { width: 400 },
  busy: { opacity: 0.76, pointerEvents: 'none' },
});
