/*
 * Shows two developer menus: one drawn in place from a release config, the other opened in a modal
 * by a button. Loading the module registers two screens with the navigation; the names in the
 * modal's stack and in devMenuScreens must match the registered ones.
 */
import { CodePushDevMenu } from '@framework/app-shell/dev-menu/releases/CodePushDevMenu';
import { DevMenu } from '@framework/app-shell/legacy/dev-menu/DevMenu';
import { Button } from '@framework/components/buttons/Button';
import * as navigation from '@platform/navigation';
import { noop } from '@src/common/views';
import { Platform, Text } from 'react-native';
import type { Exhibits } from './samples';

const releases = { name: 'solvane', deploymentKey: 'staging' };

navigation.registerComponent('devScreen', () => () => <Text>A screen for developers</Text>);

/**
 * The computed key gives an entry to the running platform alone: on iOS it makes { ios: releases
 * }.
 */
const appConfig = {
  env: { codepush: { [Platform.OS]: releases } },
  devMenuScreens: [{ name: 'devScreen', options: { topBar: { title: { text: 'Experiments' } } } }],
};

/** As the older shell shows it: a screen in a modal of its own. */
navigation.registerComponent('devMenu', () => ({ componentId }: { componentId: string }) => (
  <DevMenu
    appConfig={appConfig}
    hideDevMenu={noop}
    navigator={{
      // Both calls carry the modal screen's own componentId, so a pushed screen lands in the stack
      // that showDevMenu puts around the menu.
      push: (layout) => navigation.push(componentId, layout),
      dismissModal: () => navigation.dismissModal(componentId),
    }}
  />
));

const showDevMenu = () => navigation.showModal({ stack: { children: [{ component: { name: 'devMenu' } }] } });

/** What the developer menu of this app doesn't lead to. */
export const developerMenus: Exhibits = {
  CodePushDevMenu: { 'releases of an app': <CodePushDevMenu config={releases} /> },
  DevMenu: { 'of the older shell': <Button light title="Open the developer menu" onPress={showDevMenu} /> },
};
