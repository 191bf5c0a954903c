import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { NavigationRoot, registerComponent, setRoot } from '../../platform/navigation';

/** An app with five tabs and nothing in them, to hold the real one against. */
const tab = (text: string) => {
  const component = { name: 'empty', options: { bottomTab: { text }, topBar: { visible: false } } };
  return { stack: { id: text, children: [{ component }] } };
};

registerComponent('empty', () => () => <Text>Empty</Text>);
registerRootComponent(NavigationRoot);
void setRoot({ bottomTabs: { children: ['Home', 'Shop', 'Bag', 'Wishlist', 'Account'].map(tab) } });
