/*
 * Registers `AppRoot` as the root component from which the app starts.
 */
import 'expo';
import { registerRootComponent } from 'expo';
import { AppRoot } from '@/shell/AppRoot';

registerRootComponent(AppRoot);
