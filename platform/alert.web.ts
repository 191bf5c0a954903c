import { AlertDialog } from './AlertDialog';
import type { AlertButton } from './alert';
import { registerComponent, showOverlay } from './navigation';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./alert'), typeof import('./alert.web')>;

registerComponent('AlertDialog', () => AlertDialog);

export function alert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  void showOverlay({ name: 'AlertDialog', passProps: { title, message, buttons } });
}
