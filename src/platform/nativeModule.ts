import { NativeModules } from 'react-native';
import { remember } from './calls';

/**
 * Hands a call over to a native module that the build brings along. A build without the module answers
 * with `undefined`, and so does one whose module lacks the operation.
 */
export function callNative(module: string, operation: string, ...args: unknown[]): unknown {
  remember(module, operation, ...args);
  return NativeModules[module]?.[operation]?.(...args);
}
