import { NavigationRoot } from '@platform/navigation';
import { registerRootComponent } from 'expo';
import './src/start';

registerRootComponent(NavigationRoot);
