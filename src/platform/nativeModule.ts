import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import { logPlatformCall } from './calls';

/**
 * Hands a call over to a native module that the build brings along. A build without the module answers
 * with `undefined`, and so does one whose module lacks the operation.
 */
export function callNative(module: string, operation: string, ...args: unknown[]): unknown {
  logPlatformCall(module, operation, ...args);
  return NativeModules[module]?.[operation]?.(...args);
}

/** Runs `handler` for each such event of a native module. Returns the function that ends it. */
export function onNative<Payload>(module: string, event: string, handler: (payload: Payload) => void) {
  const native = NativeModules[module];
  // An iPhone's module stays silent until its own emitter has a listener.
  const emitter: Pick<NativeEventEmitter, 'addListener'> = native
    ? new NativeEventEmitter(native)
    : DeviceEventEmitter;
  const subscription = emitter.addListener(event, (payload) => handler(payload as Payload));
  return () => subscription.remove();
}
