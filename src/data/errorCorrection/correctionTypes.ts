import { AppStorage, type EnumEntry } from '@/core/AppStorage';
import { estateParts } from '@/utils/estateParts';

const standardTypes: EnumEntry[] = estateParts.map((value, index) => ({ key: index + 1, value }));

/** The parts of an estate's information that can be reported, for filters. The first entry is no part. */
export const knownCorrectionTypes = () => AppStorage.get('enumsJson')?.newHouseCorrectType?.slice(1) ?? [];

/** The same for the form, which can do without the backend's list. */
export const correctionTypes = () =>
  AppStorage.get('enumsJson')?.newHouseCorrectType?.length ? knownCorrectionTypes() : standardTypes;
