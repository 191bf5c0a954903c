import { BaseLegacyNavigator } from '@framework/app-shell/legacy/base-navigator';
import type { LegacyTab } from '@framework/app-shell/legacy/config';
import type { ModalService } from '@framework/app-shell/modals';
import type { History } from '@framework/app-shell/router';
import type { WebShell } from '@framework/app-shell/web-shell/context';
import type { Layout } from '@platform/navigation';
import { componentOf, layoutToPath } from './layout-to-path';

/** Lets screens of the older kind navigate among those of the route table: a name becomes a path. */
export class LegacyNavigator extends BaseLegacyNavigator {
  constructor(
    componentId: string,
    tabs: readonly LegacyTab[],
    readonly router: History,
    readonly modals: ModalService,
    readonly webShell: WebShell,
  ) {
    super(componentId, tabs);
  }

  /** The props travel beside the path as well, which has only texts of them. */
  push(layout: Layout, componentId?: string | null): Promise<void> {
    const path = layoutToPath(layout);
    const props = componentOf(layout)?.passProps;
    return typeof componentId === 'string'
      ? this.router.pushTo(path, componentId, props)
      : this.router.push(path, props);
  }

  pop(): Promise<void> {
    return this.router.pop();
  }

  popToRoot(): Promise<void> {
    return this.router.popToRoot();
  }

  popTo(_options?: object, componentId?: string | null): Promise<void> {
    return this.router.popTo(this.target(componentId));
  }
}
