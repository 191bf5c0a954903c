/*
 * Shows an alert as a modal dialog in the browser and reports the answer through the button's
 * onPress. The ways out shown here end in the dialog's close event, which dismisses the overlay
 * and then calls whichever button is held in a ref.
 */
import { useEffect, useId, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AlertButton } from './alert';
import { dismissOverlay } from './navigation';
import { useLayer } from './navigation/layers';

interface AlertDialogProps {
  componentId: string;
  title: string;
  message?: string;
  /**
   * The text serves as the key, so it must differ between the buttons of one dialog.
   */
  buttons: AlertButton[];
}

/** The browser's own modal dialog: it holds the focus and gives it back. */
export function AlertDialog({ componentId, title, message, buttons }: AlertDialogProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  // Escape and the way back answer like the button that cancels, or the only one that there is.
  const chosen = useRef(buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel'));
  const titleId = useId();
  const messageId = useId();

  // Only showModal makes the dialog modal, and it needs the mounted element, hence the effect that
  // runs once.
  useEffect(() => dialog.current?.showModal(), []);
  useLayer(true, () => dialog.current?.close());

  // With Cancel and Delete, Escape calls Cancel's onPress, while a press on Delete calls Delete's.
  // With several buttons and none that cancels, Escape closes without calling any.
  const onClose = () => {
    void dismissOverlay(componentId);
    chosen.current?.onPress?.();
  };
  const press = (button: AlertButton) => {
    // Must be set before closing, since onClose reads it to know the answer. A ref does this
    // without rendering again.
    chosen.current = button;
    dialog.current?.close();
  };

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-labelledby={titleId}
      aria-describedby={messageId}
      onClose={onClose}
      style={{ border: 0, borderRadius: 12, padding: 0, width: 300 }}
    >
      <View style={styles.texts}>
        <Text id={titleId} style={styles.title}>
          {title}
        </Text>
        <Text id={messageId} style={styles.message}>
          {message}
        </Text>
      </View>
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <Pressable key={button.text} role="button" style={styles.button} onPress={() => press(button)}>
            <Text style={[styles.buttonText, button.style === 'destructive' && styles.destructive]}>
              {button.text}
            </Text>
          </Pressable>
        ))}
      </View>
    </dialog>
  );
}

const styles = StyleSheet.create({
  texts: { padding: 20, gap: 8 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center' },
  message: { fontSize: 14, textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', borderTopWidth: 1, borderTopColor: '#ddd' },
  button: { flexGrow: 1, padding: 14 },
  buttonText: { fontSize: 16, textAlign: 'center', color: '#0064d2' },
  destructive: { color: '#c00' },
});
