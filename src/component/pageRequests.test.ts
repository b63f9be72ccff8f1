import { config } from '@/core/config';
import { placeFor } from './pageRequests';

const tour = 'https://tour.example/a';

test.each([
  [tour, undefined, 'page'],
  ['https://TOUR.example/b', tour, 'page'],
  [`${config.CONSUMER_HOST}/calc`, tour, 'page'],
  ['about:srcdoc', tour, 'page'],
  ['https://other.example/', tour, 'browser'],
  ['https://tour.example@other.example/', tour, 'browser'],
  ['https://tour.example.other.example/', tour, 'browser'],
  ['tel:110', undefined, undefined],
  ['weixin://pay', tour, undefined],
  ['intent://x#Intent;scheme=alipays;end', tour, undefined],
  ['file:///data/data', tour, undefined],
])('%s, followed on %s, opens in: %s', (url, opened, place) => expect(placeFor(url, opened)).toBe(place));
