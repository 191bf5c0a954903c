import type { Layout, Options, Props } from '@platform/navigation';
import * as navigation from '@platform/navigation';
import type { LegacyTab } from './config';

/**
 * What a screen navigates with that knows other screens by their names. An operation is meant for the screen itself,
 * unless it is given the id of another one: null is none.
 */
export abstract class BaseLegacyNavigator {
  constructor(
    readonly componentId: string,
    readonly tabs: readonly LegacyTab[],
  ) {}

  abstract push(layout: Layout, componentId?: string | null): Promise<unknown>;
  abstract pop(options?: object, componentId?: string | null): Promise<void>;
  abstract popToRoot(options?: object, componentId?: string | null): Promise<void>;
  abstract popTo(options?: object, componentId?: string | null): Promise<void>;

  setStackRoot(layout: Layout, componentId?: string | null): Promise<void> {
    return navigation.setStackRoot(this.target(componentId), layout);
  }

  showModal(layout: Layout): Promise<string> {
    return navigation.showModal(layout);
  }

  dismissModal(_options?: object, componentId?: string | null): Promise<void> {
    return navigation.dismissModal(this.target(componentId));
  }

  dismissAllModals(_options?: object): Promise<void> {
    return navigation.dismissAllModals();
  }

  mergeOptions(options: Options, componentId?: string | null): void {
    navigation.mergeOptions(this.target(componentId), options);
  }

  async updateProps(props: Props, componentId?: string | null): Promise<void> {
    navigation.updateProps(this.target(componentId), props);
  }

  protected target(componentId?: string | null): string {
    return componentId ?? this.componentId;
  }
}
