import * as navigation from '@platform/navigation';
import { type ComponentType, useState } from 'react';

function navigatorOf(componentId: string) {
  // A second press may come while the screen is leaving.
  const once = (close: (id: string) => Promise<void>) => async () => {
    if (navigation.isShown(componentId)) await close(componentId);
  };
  return {
    push: (layout: navigation.Layout) => navigation.push(componentId, layout),
    showModal: navigation.showModal,
    pop: once(navigation.pop),
    dismissModal: once(navigation.dismissModal),
  };
}

export interface NamedScreenProps {
  componentId: string;
  /** Opens other screens by their names, and closes this one. */
  navigator: ReturnType<typeof navigatorOf>;
}

/** Makes a screen that layouts can name. */
export const registerScreen = <Props extends NamedScreenProps>(name: string, Screen: ComponentType<Props>) =>
  navigation.registerComponent(name, () => (props: Props) => {
    const [navigator] = useState(() => navigatorOf(props.componentId));
    return <Screen {...props} navigator={navigator} />;
  });
