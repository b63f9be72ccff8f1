/*
 * Turns a loaded estate into the flat record that the form edits, and that record into the body of
 * a save request. On loading, the mixed lists of files, pictures and contacts are split into one
 * field per kind, and enumeration keys get their texts beside them. On a change, `withCompanions`
 * recomputes the keys that belong to the changed texts. On saving, `updateBodyOf` joins the split
 * lists again and puts the keys back in place of the texts. The enumerations are read from
 * `AppStorage` at each lookup.
 */
import { AppStorage } from '@/core/AppStorage';
import { pickFields } from '@/core/comparedFields';
import type { ComparedParts } from '@/core/threeWayMerge';
import type { CityArea, ContractFile, ContractFileType, TradeArea } from '@/data/estate/types';
import { typedAmount } from '@/utils/amounts';
import type {
  ContactField,
  ContractWay,
  EnumField,
  EstateEditRecord,
  EstateRecord,
  HousePictureType,
} from './types';

/**
 * The name of each field's enumeration within `enumsJson`, which can differ from the field's own
 * name, as for `status`. The `Record` type demands an entry for each `EnumField`, so `enumFields`
 * below is complete.
 */
const enumNames: Record<EnumField, string> = {
  decorationStandard: 'newHouseDecorationStandardEnum',
  status: 'newHouseSaleStatus',
  houseKeeperType: 'houseKeeperType',
  isDevelopersRechecking: 'developersRechecking',
  newHouseType: 'newHouseType',
  propertyFixedYear: 'propertyFixedYear',
  waterElectricity: 'waterElectricity',
  heatingType: 'heatingType',
};
export const enumFields = Object.keys(enumNames) as EnumField[];

/**
 * Gives an empty list while the enumerations aren't stored, so callers can search the result
 * without a check.
 */
export const enumEntries = (field: EnumField) => AppStorage.get('enumsJson')?.[enumNames[field]] ?? [];

/**
 * Missing and empty lists both become null, which gives "no entries" a single form. A filled list
 * is returned as the same array, not a copy.
 */
export const orNull = <Entry>(list: Entry[] | null | undefined) => (list?.length ? list : null);

interface Place {
  area?: CityArea;
  tradeArea?: TradeArea;
}

export const onlyFile = pickFields<ContractFile>({ name: true, imgType: true, imgUrl: true });

const onlyPerson = pickFields<ContactField>({
  userId: true,
  contactName: true,
  contactPhone: true,
  contactImgUrl: true,
  identityInfo: true,
});

/**
 * Fits districts too, since a `CityArea` also has an id. The argument is destructured, so it must
 * not be null.
 */
const onlyId = ({ id }: TradeArea) => id;

/**
 * Areas count by their id alone, so a renamed area with the same id is still the same one.
 */
export const comparedParts: ComparedParts<EstateEditRecord> = {
  subordinateListKey: onlyId,
  tradeAreaListKey: onlyId,
  contractFileOne: onlyFile,
  contractFileTwo: onlyFile,
  contractFileThree: onlyFile,
  contractFileFour: onlyFile,
  caseCourtList: onlyPerson,
  managerList: onlyPerson,
  chiefInspectorList: onlyPerson,
};

/**
 * The loaded fields are spread first, so the derived ones replace them: for an entry with key 2
 * and value "On sale", `status` changes from 2 to "On sale" and `statusKey` becomes 2.
 */
export function editRecordOf(loaded: EstateRecord, houseId: string, place: Place): EstateEditRecord {
  const files = (type: ContractFileType) =>
    orNull(loaded.contractList?.filter(({ imgType }) => imgType === type));
  // The pictures get the form's field names and lose their `imgId`. `updateBodyOf` finds the id
  // again by URL and type, so neither may be altered in between.
  const pictures = (type: HousePictureType) =>
    orNull(
      loaded.newHouseImgList
        ?.filter(({ imgType }) => imgType === type)
        .map(({ imgName, imgUrl }) => ({
          imgName,
          imgType: type,
          isFirstImg: false,
          newHouseId: houseId,
          newHouseImgUrl: imgUrl,
        })),
    );
  const people = (role: string) =>
    orNull(loaded.contactFields?.filter(({ identityInfo }) => identityInfo === role));

  const [contractFileOne, contractFileThree, contractFileFour] = [files(1), files(3), files(4)];
  // Pictures are also the way when there is neither a PDF nor an entry letter, so at least one way
  // is taken. Files of types 1 and 3 give [0, 2], type 4 alone gives [1], and no files give [0].
  // Type 2 has no influence.
  const ways: [way: ContractWay, isTaken: boolean][] = [
    [0, !!contractFileOne || !(contractFileFour || contractFileThree)],
    [1, !!contractFileFour],
    [2, !!contractFileThree],
  ];

  return {
    ...loaded,
    ...Object.fromEntries(
      enumFields.flatMap((field) => {
        const entry = enumEntries(field).find(({ key }) => key === loaded[field]);
        return [
          [field, entry?.value],
          [`${field}Key`, entry?.key],
        ];
      }),
    ),
    salePrice: typedAmount(loaded.salePrice),
    subordinateList: place.area?.name,
    subordinateListKey: place.area,
    tradeAreaList: place.tradeArea?.name,
    tradeAreaListKey: place.tradeArea,
    contractFileUploadType: ways.filter(([, isTaken]) => isTaken).map(([way]) => way),
    contractFileOne,
    contractFileTwo: files(2),
    contractFileThree,
    contractFileFour,
    imageone: pictures(10),
    imagetwo: pictures(14),
    imagethree: pictures(15),
    caseCourtList: people('A240'),
    managerList: people('A231'),
    chiefInspectorList: people('A232'),
  };
}

/** Returns the user's changes, together with the fields that depend on them. */
export function withCompanions(
  changes: Partial<EstateEditRecord>,
  { areas, tradeAreas }: { areas: CityArea[]; tradeAreas: TradeArea[] },
): Partial<EstateEditRecord> {
  // Tests with `in` rather than by value, so that a field cleared to null also gets its key
  // updated.
  const keys = enumFields
    .filter((field) => field in changes)
    .map((field) => {
      // A text without an entry gives the key null, not undefined, because JSON would drop
      // undefined from a request.
      const entry = enumEntries(field).find(({ value }) => value === changes[field]);
      return [`${field}Key`, entry?.key ?? null];
    });
  // A condition that fails spreads false, which adds nothing. A new district empties both the text
  // and the key of the trade area, so no choice made under the former district remains.
  return {
    ...changes,
    ...Object.fromEntries(keys),
    ...('subordinateList' in changes && {
      subordinateListKey: areas.find(({ name }) => name === changes.subordinateList) ?? null,
      tradeAreaList: null,
      tradeAreaListKey: null,
    }),
    ...('tradeAreaList' in changes && {
      tradeAreaListKey: tradeAreas.find(({ name }) => name === changes.tradeAreaList) ?? null,
    }),
    ...('contractFileUploadType' in changes && {
      contractFileUploadType: orNull(changes.contractFileUploadType),
    }),
  };
}

interface Form {
  isEdit: boolean;
  newHouseId: string;
  dictionaryId: string;
}

/** Returns the request body that saves the estate. `shown` has the values of the visible fields. */
export function updateBodyOf(estate: EstateEditRecord, shown: Partial<EstateEditRecord>, form: Form) {
  const { subordinateListKey: area, tradeAreaListKey: tradeArea } = estate;
  // `withCompanions` leaves `areaCode` alone when the district changes, so it can still be
  // compared with the newly chosen district's code. Without a chosen district this is false.
  const isElsewhere = !!area && area.areaCode !== estate.areaCode;
  const all = <Entry>(...lists: (Entry[] | null | undefined)[]) => lists.flatMap((list) => list ?? []);
  // Later spreads win, so the enumeration keys must follow `estate` and `shown`, which hold the
  // texts. Contract files come from `shown` alone, which keeps those of hidden fields out of
  // `contractList`; pictures and contacts come from `estate`. If no trade area is chosen and the
  // district is the same, the loaded `tradeAreaId` stays.
  return {
    ...form,
    ...estate,
    ...shown,
    ...Object.fromEntries(enumFields.map((field) => [field, estate[`${field}Key`]])),
    // Pictures that the backend already has keep their ids.
    imgList: all(estate.imageone, estate.imagetwo, estate.imagethree).map((picture) => ({
      ...picture,
      imgId: estate.newHouseImgList?.find(
        ({ imgUrl, imgType }) => imgUrl === picture.newHouseImgUrl && imgType === picture.imgType,
      )?.imgId,
    })),
    contractList: all(
      shown.contractFileOne,
      shown.contractFileFour,
      shown.contractFileThree,
      shown.contractFileTwo,
    ),
    contactFieldList: all(estate.caseCourtList, estate.managerList, estate.chiefInspectorList),
    ...(area && { areaCode: area.areaCode, countryAreaId: area.id, countryAreaName: area.name }),
    // A new district without a trade area clears the former trade area.
    ...((tradeArea || isElsewhere) && {
      tradeAreaId: tradeArea?.id ?? null,
      tradeAreaName: tradeArea?.name ?? null,
    }),
  };
}
