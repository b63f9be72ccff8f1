import type { Account } from '../accounts.ts';
import { picture } from '../pictures.ts';
import { Random } from '../random.ts';
import { DAY, dateTime } from '../time.ts';
import type { Customer } from './customers.ts';
import type { Estate, HouseType } from './estates.ts';

/** A person who scanned an agent's shared code, and the estate pages they opened. */
export interface Visitor {
  id: string;
  agent: Account;
  nickname: string;
  photo: string;
  phone: string;
  /** How often the agent has called. */
  calls: number;
  /** Where the visitor came from, as a code. */
  scene: string;
  scans: number;
  /** Customer created by the agent for this visitor. */
  customer: Customer | null;
  visits: { id: string; estate: Estate; type: HouseType | null; time: string; minutes: number }[];
}

const nicknames = [
  '小鹿',
  '阿远',
  '晚风',
  '木子',
  '一粒米',
  '云上',
  '周末去爬山',
  '豆豆妈',
  '老街',
  '青柠',
  '星河长明的夜晚很安静',
  '七月',
];

interface Surroundings {
  now: number;
  accounts: Account[];
  estates: Estate[];
  customers: Customer[];
}

export function createVisitors({ now, accounts, estates, customers }: Surroundings): Visitor[] {
  const random = new Random(23);
  const shown = estates.filter(({ cityCode, isShown }) => cityCode === '320500' && isShown);
  return accounts
    .filter(({ login }) => ['agent', 'shopkeeper'].includes(login))
    .flatMap((agent) => {
      const own = customers.filter((customer) => customer.agent === agent);
      return Array.from({ length: 16 }, (_, index): Visitor => {
        const id = `visitor-${agent.login}-${index + 1}`;
        const customer = index >= 13 ? (own[index - 13] ?? null) : null;
        // The second visitor has no number. The third has a customer's number, if the agent has customers.
        const phone =
          index === 1
            ? ''
            : index === 2
              ? (own[4]?.phones[0] ?? '')
              : (customer?.phones[0] ?? `1320000${String(index + 1).padStart(4, '0')}`);
        return {
          id,
          agent,
          nickname: nicknames[index % nicknames.length] ?? '',
          photo: index % 3 === 0 ? '' : picture('avatar', index + 40),
          phone,
          calls: index % 4,
          scene: String(1 + (index % 2)),
          scans: 1 + (index % 5),
          customer,
          visits: Array.from({ length: index === 3 ? 0 : index === 0 ? 14 : 1 + (index % 6) }, (_, visit) => {
            const estate = shown[(index * 5 + visit) % shown.length] as Estate;
            return {
              id: `${id}-visit-${visit + 1}`,
              estate,
              type: visit % 3 === 2 ? null : (estate.houseTypes[0] ?? null),
              time: dateTime(now - (visit * 0.7 + index * 0.3 + 0.1) * DAY),
              minutes: random.whole(1, 25),
            };
          }),
        };
      });
    });
}
