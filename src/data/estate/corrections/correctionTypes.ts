import { AppStorage, type EnumEntry } from '@/core/AppStorage';
import { estateParts } from '@/utils/estateParts';

const standardTypes: EnumEntry[] = estateParts.map((value, index) => ({ key: index + 1, value }));

/** The stored correction types except "全部". Empty if the enumerations are missing. */
export const knownCorrectionTypes = () => AppStorage.get('enumsJson')?.newHouseCorrectType?.slice(1) ?? [];

/** Like `knownCorrectionTypes`, but if the enumerations are missing, returns the standard types. */
export const correctionTypes = () =>
  AppStorage.get('enumsJson')?.newHouseCorrectType?.length ? knownCorrectionTypes() : standardTypes;
