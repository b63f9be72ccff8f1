import { AppStorage, type EnumEntry } from '@/core/AppStorage';
import { estateParts } from '@/utils/estateParts';

const standardTypes: EnumEntry[] = estateParts.map((value, index) => ({ key: index + 1, value }));

/** The parts of an estate's information that can be wrong, for filters. Leaves out the first entry, "全部". */
export const knownCorrectionTypes = () => AppStorage.get('enumsJson')?.newHouseCorrectType?.slice(1) ?? [];

/** The parts that a correction can be about, with a fallback for missing enumerations. */
export const correctionTypes = () =>
  AppStorage.get('enumsJson')?.newHouseCorrectType?.length ? knownCorrectionTypes() : standardTypes;
