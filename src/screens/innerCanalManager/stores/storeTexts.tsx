/*
 * Derives the status, dimming and region texts of a store from its record, where the character "已"
 * in a description marks a state that has been reached.
 */
import { Text } from 'react-native';
import type { InnerCanalStoreRecord } from '@/data/innerCanalManager/stores/types';
import { TEXT_COLOR } from '@/utils/ThemeTokens';

const has = (state: string | undefined) => !!state?.includes('已');

/**
 * A missing description counts as not reached: "未开业" or none, together with "已闭店", gives true,
 * while a missing closeDesc gives false.
 */
export const hasClosedUnopened = ({ openDesc, closeDesc }: InnerCanalStoreRecord) =>
  !has(openDesc) && has(closeDesc);

const colour = (isGood: boolean) => ({
  color: isGood ? TEXT_COLOR.TEXT_VVII_COLOR : TEXT_COLOR.TEXT_X_COLOR,
});

/** Says whether the store has opened and whether it has closed. "Opened" and "not closed" are green. */
export const StoreState = ({ store: { openDesc, closeDesc } }: { store: InnerCanalStoreRecord }) => (
  <Text>
    {!!openDesc && <Text style={colour(has(openDesc))}>{`${openDesc}、`}</Text>}
    <Text style={colour(!has(closeDesc))}>{closeDesc}</Text>
  </Text>
);

/**
 * The dash appears only when both names exist.
 */
export const regionOf = ({ storeRegionName, storeDistrictName }: InnerCanalStoreRecord) =>
  [storeRegionName, storeDistrictName].filter(Boolean).join('-');
