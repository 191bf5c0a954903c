/*
 * Gives a screen its means to push, pop and change options on the native navigation, tied to the
 * component id of that screen. `wrapScreen` makes one for each mounted screen and hands it over as
 * the `navigator` prop. The stack calls settle their component with `target` and go to the
 * navigation module, while the deprecated ones warn first and then turn their old arguments into
 * `setStackRoot` or `mergeOptions` of the base class. `handleDeepLink` and `setOnNavigatorEvent`
 * do no more than log an error.
 */
import { BaseLegacyNavigator } from '@framework/app-shell/legacy/base-navigator';
import type { LegacyTab } from '@framework/app-shell/legacy/config';
import { stackIdOf } from '@framework/app-shell/legacy/tabs';
import type { Layout } from '@platform/navigation';
import * as navigation from '@platform/navigation';

type BoundComponent = Parameters<typeof navigation.bindComponent>[0];

/** Kept word for word: developers look for them. */
const instead = {
  resetTo: 'setStackRoot',
  setStyle: `mergeOptions({\n  topBar: {\n    alignment: 'center'\n  }\n}) instead`,
  setTabBadge: `mergeOptions({\n  bottomTab: {\n    badge: '1',\n    badgeColor: 'rgb(255, 255, 255)',\n    icon: iconImageSource\n  }\n}, componentIdOfTab) instead`,
  setTitle: `mergeOptions({\n  topBar: {\n    title: 'title\\n  }\n}) instead`,
  switchToTab: `mergeOptions({\n  bottomTabs: {\n    currentTabIndex: 0\n  }\n}) instead`,
};

/**
 * The keys of `instead` are the names it accepts, so another deprecated method needs its entry
 * there first. `warnOf('resetTo')` prints "resetTo has been deprecated. Please use setStackRoot".
 */
const warnOf = (name: keyof typeof instead) =>
  console.warn(`${name} has been deprecated. Please use ${instead[name]}`);

interface TabBadge {
  tabIndex: number;
  /** Null takes it away. */
  badge: string | number | null;
  badgeColor?: string;
}

/** What the screens of a `TLApp` navigate with. It goes straight to the navigation. */
export class Navigator extends BaseLegacyNavigator {
  constructor({ componentId, tabs }: { componentId: string; tabs: readonly LegacyTab[] }) {
    super(componentId, tabs);
  }

  push(layout: Layout, componentId?: string | null): Promise<string> {
    return navigation.push(this.target(componentId), layout);
  }

  /**
   * The options are ignored, here as in `popToRoot` and `popTo`; they hold the first place so that
   * the id stays the second argument.
   */
  pop(_options?: object, componentId?: string | null): Promise<void> {
    return navigation.pop(this.target(componentId));
  }

  popToRoot(_options?: object, componentId?: string | null): Promise<void> {
    return navigation.popToRoot(this.target(componentId));
  }

  popTo(_options?: object, componentId?: string | null): Promise<void> {
    return navigation.popTo(this.target(componentId));
  }

  /** Tells a component of the presses on the top bar of a screen, and of its comings and goings. */
  bindNavigation(component: BoundComponent, componentId?: string | null) {
    return navigation.bindComponent(component, this.target(componentId));
  }

  handleDeepLink(_link?: unknown): void {
    console.error('handleDeepLink is no longer part of the native navigation library');
  }

  setOnNavigatorEvent(): void {
    console.error(
      'setOnNavigatorEvent is no longer part of the native navigation library. Bind events with bindNavigation; which there are stands in the documentation of the library.',
    );
  }

  /**
   * A failure is logged and goes no further: the promise resolves even if the root was not
   * replaced, so a caller can't tell from it.
   */
  async resetTo({ screen, title }: { screen: string; title?: string }): Promise<void> {
    warnOf('resetTo');
    const options = { topBar: { title: { text: title } } };
    await this.setStackRoot({ component: { name: screen, options } }).catch((error) => console.error(error));
  }

  setStyle({ navBarTitleTextCentered }: { navBarTitleTextCentered?: boolean }): void {
    warnOf('setStyle');
    const alignment = navBarTitleTextCentered ? 'center' : 'fill';
    this.mergeOptions({ topBar: { title: { alignment } } });
  }

  /**
   * Does nothing beyond the warning if the index has no tab or the tab has no icon, neither its
   * own nor one in its options.
   */
  setTabBadge({ tabIndex, badge, badgeColor }: TabBadge): void {
    warnOf('setTabBadge');
    const tab = this.tabs[tabIndex];
    const icon = tab?.icon ?? tab?.options?.bottomTab?.icon;
    if (!tab || !icon) return;
    // Null becomes the empty text, while the number 0 stays a badge that reads "0".
    const bottomTab = { badge: badge === null ? '' : String(badge), badgeColor, icon };
    // `stackIdOf` also names the stacks when `TLApp` builds the tabs, so the options reach the
    // stack of that tab and not the current screen.
    this.mergeOptions({ bottomTab }, stackIdOf(tab));
  }

  setTitle({ title }: { title: string }): void {
    warnOf('setTitle');
    this.mergeOptions({ topBar: { title: { text: title } } });
  }

  switchToTab({ tabIndex }: { tabIndex: number }): void {
    warnOf('switchToTab');
    this.mergeOptions({ bottomTabs: { currentTabIndex: tabIndex } });
  }

  /** Here an empty id counts as none. */
  protected override target(componentId?: string | null): string {
    return componentId || this.componentId;
  }
}
