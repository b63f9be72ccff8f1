/**
 * Checks that insets missing at import are read again on later access, and that they stay fixed
 * once a non-zero `top` is known. The mocked native module returns whatever `initialWindowMetrics`
 * holds at that moment, so reassigning it imitates the window appearing.
 */
const upright = { top: 47, bottom: 34, left: 0, right: 0 };
const nothing = { top: 0, bottom: 0, left: 0, right: 0 };

test.each([
  ['has no window', null],
  ['has not laid out its window', { insets: nothing }],
])('a phone that %s when the app starts reports its insets later', (_, atStart) => {
  let initialWindowMetrics: object | null = atStart;
  // Each case needs its own copy of the module, which caches the insets in a module variable.
  jest.isolateModules(() => {
    const { TurboModuleRegistry } = require('react-native');
    const safeArea = { getConstants: () => ({ initialWindowMetrics }) };
    jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue(safeArea);
    const { windowInsets } = require('./windowInsets') as typeof import('./windowInsets');
    expect(windowInsets).toMatchObject({ top: 0, bottom: 0 });

    initialWindowMetrics = { insets: upright };
    expect(windowInsets).toMatchObject({ top: 47, bottom: 34 });

    // Known insets don't change, even if the phone turns to landscape.
    initialWindowMetrics = { insets: { ...nothing, bottom: 21 } };
    expect(windowInsets).toMatchObject({ top: 47, bottom: 34 });
  });
});
