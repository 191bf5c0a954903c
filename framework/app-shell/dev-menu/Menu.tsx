/*
 * Draws the developer menu and swaps its pages in place: one state names the page, and rows of the
 * first page change it. What differs between apps comes in through host, whose callbacks are wired
 * to rows and buttons here. The two buttons at the bottom stay on every page.
 */
import { ActionBar } from '@framework/components/buttons/ActionBar';
import { Button } from '@framework/components/buttons/Button';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CookieManger } from './CookieManger';
import { Environments } from './Environments';
import type { DevMenuHost } from './host';
import { CodePushDevMenu } from './releases/CodePushDevMenu';
import { appCenterToken } from './releases/update-service';
import { TouchableRow } from './TouchableRow';
import { useKeptPage } from './use-kept-page';

interface MenuProps {
  host: DevMenuHost;
  /** Rows of the host's own, after those that every menu has. */
  children?: ReactNode;
}

/** The developer menu of every app. */
export function Menu({ host, children }: MenuProps) {
  const { isKept, keepLastPage } = useKeptPage(host);
  // Typed as a closed set of names, so a row that opens an unknown page does not compile.
  const [devView, showDevView] = useState<'menu' | 'cookie-manager' | 'envSwitcher' | 'codepush'>('menu');
  const { codepush } = host;
  const keptPage = `Keep Last Page ${isKept ? '[active]' : ''}`;
  // Each label is both the text and the React key of its row, so a repeated one would replace the
  // earlier entry. The order here is the order on the screen. The Codepush row needs a config from
  // the host as well as a token.
  const rows: Record<string, () => void> = {
    'Cookie / AsyncStorage Manager': () => showDevView('cookie-manager'),
    'Env Switcher': () => showDevView('envSwitcher'),
    'Hide Dev Menu': host.hide,
    ...(codepush && appCenterToken ? { Codepush: () => showDevView('codepush') } : {}),
  };
  // Pages are mounted only while shown, so what was picked inside one is forgotten when it is
  // left. The codepush page tests its config again because the prop must not be undefined.
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView>
        {devView === 'menu' && (
          <>
            <TouchableRow onPress={keepLastPage}>{keptPage}</TouchableRow>
            {Object.entries(rows).map(([name, open]) => (
              <TouchableRow key={name} onPress={open}>
                {name}
              </TouchableRow>
            ))}
            {children}
          </>
        )}
        {devView === 'cookie-manager' && <CookieManger clearedItems={host.clearedItems} />}
        {devView === 'envSwitcher' && <Environments onSwitched={host.restart} />}
        {devView === 'codepush' && codepush && <CodePushDevMenu config={codepush} />}
      </ScrollView>
      <ActionBar style={styles.buttons}>
        <Button color="secondary" size="large" title="Reload Scripts" onPress={host.restart} />
        <Button light color="secondary" size="large" title="Close" onPress={host.close} />
      </ActionBar>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  buttons: { padding: 16 },
});
