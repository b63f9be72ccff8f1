import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';
import { logPlatformCall } from './calls';

/**
 * Calls a native module. Returns `undefined` if the build lacks the module, or the module lacks the
 * operation.
 */
export function callNative(module: string, operation: string, ...args: unknown[]): unknown {
  logPlatformCall(module, operation, ...args);
  return NativeModules[module]?.[operation]?.(...args);
}

/** Calls `handler` whenever a native module sends this event. Returns the unsubscribe function. */
export function onNative<Payload>(module: string, event: string, handler: (payload: Payload) => void) {
  const native = NativeModules[module];
  // On iOS, a module sends no events until its own emitter has a listener.
  const emitter: Pick<NativeEventEmitter, 'addListener'> = native
    ? new NativeEventEmitter(native)
    : DeviceEventEmitter;
  const subscription = emitter.addListener(event, (payload) => handler(payload as Payload));
  return () => subscription.remove();
}
