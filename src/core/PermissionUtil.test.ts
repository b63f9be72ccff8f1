/*
 * Checks which callback, request or toast follows from the permission statuses that the mocked
 * system reports. `outcomeOf` runs a check and turns its effects into one text, which the tests
 * compare with the expected outcome. The last test holds requests open to see how simultaneous
 * ones are shared or queued.
 */
import { type PermissionStatus, permissionService } from '@/platform/permissions';
import { Device } from '@/utils/Device';
import { notices } from './notices';
import { PermissionUtil, permissions } from './PermissionUtil';

jest.mock('@/platform/permissions', () => ({ permissionService: { check: jest.fn(), request: jest.fn() } }));

const toast = jest.spyOn(notices.toast, 'show');
const check = jest.mocked(permissionService.check);
const request = jest.mocked(permissionService.request);

beforeEach(() => {
  // Clears the recorded calls but keeps mocked answers, so a test must set the answers it depends
  // on.
  jest.clearAllMocks();
  Device.isAndroid = false;
});

/** Runs a check and returns its steps as a text, such as "asked, granted". */
async function outcomeOf(run: (report: (outcome: string) => () => void) => Promise<unknown>) {
  const outcomes: string[] = [];
  await run((outcome) => () => outcomes.push(outcome));
  // Callbacks record themselves, while the request and the toast are read from the mocks
  // afterwards. The text therefore has a fixed order, whatever the real one was.
  if (request.mock.calls.length > 0) outcomes.unshift('asked');
  if (toast.mock.calls.length > 0) outcomes.push('toast');
  return outcomes.join(', ');
}

type Case = [system: string, states: PermissionStatus[], answers: PermissionStatus[], outcome: string];

// With `limited` and `denied`, iOS needs no request because one granted permission is enough;
// Android with `denied` and `granted` still asks. A `blocked` answer to the request runs
// `onBlocked` on Android but leads to the toast on iOS.
test.each<Case>([
  ['android', ['denied', 'denied'], ['granted', 'granted'], 'asked, granted'],
  ['android', ['denied', 'granted'], ['denied', 'granted'], 'asked, toast'],
  ['android', ['denied', 'granted'], ['blocked', 'granted'], 'asked, blocked'],
  ['android', ['granted', 'granted'], [], 'granted'],
  ['ios', ['limited', 'denied'], [], 'granted'],
  ['ios', ['denied'], ['limited'], 'asked, granted'],
  ['ios', ['blocked'], [], 'blocked'],
  ['ios', ['denied'], ['granted'], 'asked, granted'],
  ['ios', ['denied'], ['blocked'], 'asked, toast'],
])(
  'on %s, statuses %p and the response %p to the request end as "%s"',
  async (system, states, answers, outcome) => {
    Device.isAndroid = system === 'android';
    check.mockResolvedValue(states);
    request.mockResolvedValue(answers);
    const { checkMultiplePermission } = PermissionUtil;
    expect(
      await outcomeOf((report) =>
        checkMultiplePermission(
          permissions.useCamera,
          '请您开启相机权限',
          report('granted'),
          report('blocked'),
        ),
      ),
    ).toBe(outcome);
    expect(check).toHaveBeenCalledWith(
      system === 'android' ? ['CAMERA', 'WRITE_EXTERNAL_STORAGE'] : ['camera'],
    );
  },
);

test('a denial without a text shows no toast, a failed check does nothing', async () => {
  const { checkMultiplePermission } = PermissionUtil;
  const run = () =>
    outcomeOf((report) =>
      checkMultiplePermission(permissions.locationInUse, '', report('granted'), report('blocked')),
    );
  check.mockResolvedValue(['denied']);
  request.mockRejectedValue(new Error());
  expect(await run()).toBe('asked');
  // `outcomeOf` counts earlier requests too, so without this the second run would also start with
  // "asked".
  request.mockClear();
  check.mockRejectedValue(new Error());
  expect(await run()).toBe('');
});

// These run as iOS, where `checkMultiplePermission` would accept `granted` with `denied`. Here
// every permission must be granted, and `unavailable` counts as blocked.
test.each<[PermissionStatus[], string]>([
  [['granted', 'denied'], 'not granted'],
  [['granted', 'granted'], 'granted'],
  [['granted', 'unavailable'], 'blocked'],
  [['denied', 'blocked'], 'blocked'],
])('the stricter check of %p ends as "%s"', async (states, outcome) => {
  check.mockResolvedValue(states);
  const { checkAPPMultiplePermission } = PermissionUtil;
  expect(
    await outcomeOf((report) =>
      checkAPPMultiplePermission(
        permissions.locationInUse,
        report('granted'),
        report('not granted'),
        report('blocked'),
      ),
    ),
  ).toBe(outcome);
});

test('one dialog at a time: identical requests share it, others wait', async () => {
  check.mockResolvedValue(['denied']);
  // Collects the resolve functions, so that the test decides when each request ends.
  const answers: ((statuses: PermissionStatus[]) => void)[] = [];
  request.mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const granted = jest.fn();
  const need = (set: (typeof permissions)['useCamera' | 'locationInUse']) =>
    PermissionUtil.checkMultiplePermission(set, '', granted);
  // The two camera calls have the same key and share one request. The location call has another
  // key and waits for its turn.
  const all = [need(permissions.useCamera), need(permissions.useCamera), need(permissions.locationInUse)];
  await new Promise(setImmediate);
  expect(request).toHaveBeenCalledTimes(1);
  answers[0]?.(['granted']);
  await new Promise(setImmediate);
  expect(granted).toHaveBeenCalledTimes(2);
  // The second resolver exists only once the queued request has started. Without it `?.` would do
  // nothing and `Promise.all` would never finish.
  answers[1]?.(['granted']);
  await Promise.all(all);
  expect(granted).toHaveBeenCalledTimes(3);
});
