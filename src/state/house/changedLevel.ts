import type { NewHouseListItem } from './HouseApi';

export interface ChangedLevel {
  houseId: string;
  newHouseLevel: string;
}

/** The rows after an estate's level was changed: every list that may show the estate follows `HOUSE_LEVEL`. */
export const withChangedLevel = <Row extends Pick<NewHouseListItem, 'houseId' | 'newHouseLevel'>>(
  rows: Row[],
  { houseId, newHouseLevel }: ChangedLevel,
) =>
  rows.some((row) => row.houseId === houseId)
    ? rows.map((row) => (row.houseId === houseId ? { ...row, newHouseLevel } : row))
    : rows;
