import { enableScreens } from 'react-native-screens';

// Without it a browser draws every visited tab over the last one.
enableScreens();
