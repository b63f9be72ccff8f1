/*
 * Checks how the text of a QR code is split into route, parameters and action, and which texts are
 * rejected.
 */
import { readCertificationCode } from './certificationCode';

test.each([
  [
    'route:StoreInformation&parm:{"storeId":"7:8"}&action:bind:now',
    { route: 'StoreInformation', parm: { storeId: '7:8' }, action: 'bind' },
  ],
  ['route:StoreInformation', { route: 'StoreInformation', parm: {} }],
  ['to:Home&parm:{"route":1}', { route: 'Home', parm: { route: 1 } }],
  ['route', { route: undefined, parm: {} }],
  ['https://example.com/?a=1&b=2', undefined],
  ['', undefined],
  ['route:StoreInformation&parm:{"storeId"', undefined],
  ['route:StoreInformation&parm:null', undefined],
])('%s', (text, code) => {
  // `toEqual` ignores undefined properties, so the rows needn't mention an `action` that is
  // absent.
  expect(readCertificationCode(text)).toEqual(code);
});
