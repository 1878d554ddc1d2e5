import 'react-native-get-random-values';
import { registerRootComponent } from 'expo';
import { startApp } from './root/startApp';

// Expo's own hosts look the root component up under a name of theirs.
registerRootComponent(startApp());
