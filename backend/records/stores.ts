import { roleMap } from '../../src/utils/authority.ts';
import { type Account, createAccount } from '../accounts.ts';
import { type District, type Region, regions } from '../regions.ts';
import { type Company, createStore, type Partner } from './companies.ts';

export interface Store extends Partner {
  id: string;
  name: string;
  company: Company;
  cityCode: string;
  district: District;
  tradeArea: Region;
  address: string;
  longitude: string;
  latitude: string;
  /** Name of the point chosen on the map. */
  placeName: string;
  idCardPhoto: string;
  licencePhoto: string;
  doorPhotos: string[];
  addressPhotos: string[];
  groupPhotos: string[];
}

/** The account `agent` belongs to the first store, `shopkeeper` owns the first two. */
export function createStores(companies: Company[]): Store[] {
  const districts = regions['320500'] ?? [];
  const store = (number: number, name: string, company: number, [area, tradeArea]: [number, number]) => {
    const district = districts[area] as District;
    return createStore(number, name, companies[company] as Company, {
      district,
      tradeArea: district.children[tradeArea] as Region,
    });
  };
  return [
    store(1, '安栖湖西店', 0, [1, 0]),
    store(2, '安栖独墅湖店', 0, [1, 2]),
    store(3, '禾邻观前店', 1, [0, 0]),
    store(4, '禾邻平江新城店', 1, [0, 2]),
    store(5, '暖巢越溪店', 2, [3, 2]),
    store(6, '暖巢元和店', 2, [4, 0]),
  ];
}

/** The stores' agents besides the account `agent`. They log in with their phone numbers. */
export const createAgents = (): Account[] =>
  [
    ['何雨桐', '徐子昂', '朱晓岚'],
    ['马思远', '胡静怡', '郭俊杰'],
    ['林可欣', '高文博', '罗诗涵'],
    ['梁宇轩', '宋佳琪', '唐振华'],
    ['韩梦洁', '曹一鸣'],
    ['许若曦', '邓凯文'],
  ].flatMap((names, store) =>
    names.map((name, index) => {
      const phone = `1390000${store + 1}${String(index + 1).padStart(3, '0')}`;
      return createAccount({ login: phone, phone, name, role: roleMap.agent, storeId: `store-${store + 1}` });
    }),
  );

/** Each owner has the same name as their company's legal person. Some companies have no owner. */
export const createStoreOwners = (): Account[] =>
  (
    [
      ['钱学文', 3],
      ['孟佳宁', 5],
      ['岑小雨', 9],
      ['邱月娥', 11],
    ] as const
  ).map(([name, store]) => {
    const phone = `13900${String(store).padStart(2, '0')}0000`;
    return createAccount({ login: phone, phone, name, role: roleMap.shopKeeper, storeId: `store-${store}` });
  });
