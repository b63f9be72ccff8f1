/*
 * Loads an estate, a dictionary entry or nothing, and edits it in the store's `houseEdit` slice
 * instead of in component state. `EstateForm` clears and fills the slice when it mounts, renders
 * the fields only afterwards, and clears the slice again when it unmounts. Each change goes to the
 * store together with its companion values, and `save` reads the result from there. An existing
 * estate is saved through `useConcurrentEdit`; a new one or one from the dictionary is sent
 * directly.
 */
import { type Ref, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import type { Change, FormSchema } from '@/component/forms/fields';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField, emptyAsNone, sentValues } from '@/component/forms/validation';
import { RecordPage } from '@/component/records/RecordPage';
import { SubmitBar } from '@/component/SubmitBar';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import type { KeyGroups } from '@/core/threeWayMerge';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';
import {
  comparedParts,
  editRecordOf,
  enumEntries,
  enumFields,
  updateBodyOf,
  withCompanions,
} from '@/data/estate/form/record';
import type { EnumField, EstateEditRecord } from '@/data/estate/form/types';
import type { CityArea, TradeArea } from '@/data/estate/types';
import { actions } from '@/store/Actions';
import { appStore, useSlice } from '@/store/appStore';
import { estateSchema } from './estateSchema';
import { cityAreas, tradeAreasOf, useTradeAreas } from './places';

interface Loaded {
  areas: CityArea[];
  tradeAreas: TradeArea[];
  /** Undefined if the form starts empty. */
  estate?: EstateEditRecord;
}

/** Fields that change together or only make sense together. */
const together: KeyGroups<EstateEditRecord> = [
  ['subordinateList', 'subordinateListKey', 'areaCode', 'tradeAreaList', 'tradeAreaListKey', 'tradeAreaId'],
  ['longitude', 'latitude', 'locationAddress'],
  ['takeLookStartTime', 'takeLookEndTime'],
  ['houseKeeperPriceStart', 'houseKeeperPriceEnd'],
  ['contractFileUploadType', 'contractFileOne', 'contractFileThree', 'contractFileFour'],
  ...enumFields.map((field) => [field, `${field}Key`] as const),
];

/** Adds or edits an estate with all the details that its release needs. */
export default function EditHouseDetail() {
  const { id = '', dictionaryId = '', isEdit = true } = useParams('EditHouseDetail');
  const result = useRecord({ id: 'form', once: true, request: () => load(id, dictionaryId, isEdit) });
  return (
    <RecordPage title="楼盘信息" result={result}>
      {(loaded) => <EstateForm {...loaded} />}
    </RecordPage>
  );
}

/**
 * `dictionaryId` takes precedence: if it is set, the house id isn't used for the request.
 */
const requestEstate = (id: string, dictionaryId: string) =>
  dictionaryId
    ? EstateApi.postDictionaryNewHouseDetail({ id: dictionaryId })
    : EstateApi.postHouseManageHouseDetail({ houseId: id });

/**
 * The form is blank only when adding without a dictionary entry, and then just the districts are
 * loaded. Undefined means that districts or trade areas are missing; a missing estate's own null
 * or undefined is passed on.
 */
async function load(id: string, dictionaryId: string, isEdit: boolean): Promise<Loaded | null | undefined> {
  const isBlank = !isEdit && !dictionaryId;
  const [areas, estate] = await Promise.all([
    cityAreas(),
    isBlank ? undefined : requestEstate(id, dictionaryId),
  ]);
  if (!areas) return undefined;
  if (isBlank) return { areas, tradeAreas: [] };
  if (!estate) return estate;
  // The estate refers to its district by area code, not by id. Without a match, the trade areas
  // are an empty list and `tradeArea` is undefined.
  const area = areas.find(({ areaCode }) => areaCode === estate.areaCode);
  const tradeAreas = area ? await tradeAreasOf(area) : [];
  if (!tradeAreas) return undefined;
  // Ids are compared regardless of case, so `AB1` matches `ab1`. An estate without a trade area
  // matches none.
  const tradeArea = tradeAreas.find((entry) => entry.id.toLowerCase() === estate.tradeAreaId?.toLowerCase());
  return { areas, tradeAreas, estate: editRecordOf(estate, id, { area, tradeArea }) };
}

/**
 * Maps each enum field to the list of its values, which the select fields offer as options.
 */
const readOptions = () =>
  Object.fromEntries(
    enumFields.map((field) => [field, enumEntries(field).map(({ value }) => value)]),
  ) as Record<EnumField, string[]>;

function EstateForm({ areas, tradeAreas: loadedTradeAreas, estate: loaded }: Loaded) {
  const { id = '', dictionaryId = '', isEdit = true } = useParams('EditHouseDetail');
  // The function itself is passed, so the options are read once, when the form mounts, and stay
  // the same while it is open.
  const [options] = useState(readOptions);
  const { tradeAreas, loadTradeAreas } = useTradeAreas(loadedTradeAreas);
  const form = useRef<FormHandle>(null);
  const schema = estateSchema({
    houseId: id,
    isNameFixed: !!dictionaryId,
    options,
    areas: areas.map(({ name }) => name),
    tradeAreas,
  });

  // Both this and the estate loaded again below go through `emptyAsNone` with the same schema, so
  // that a difference between them comes from the data and not from how emptiness is written.
  const opened = emptyAsNone(schema, loaded ?? {});
  const edit = useConcurrentEdit({
    opened,
    load: async () => {
      // Asks for the saved estate without a dictionary id, since `save` uses `edit` only for an
      // estate that exists and doesn't come from the dictionary.
      const now = await load(id, '', true);
      return now && emptyAsNone(schema, now.estate ?? {});
    },
    together,
    compared: comparedParts,
    describe: (key, estate) => describeField(schema, key, estate),
  });

  // Clears first, so that nothing of an estate edited before remains, and a blank form stays
  // cleared. As an effect event, it can read `loaded` and `opened` without making the effect below
  // run again when they change.
  const open = useEffectEvent(() => {
    actions.clearEditHouseInfo();
    if (loaded) actions.startEditHouseDetail(opened);
  });
  const isOpen = useRef(false);
  /** Whether `houseEdit` has the form's values, so that the fields can render. */
  const [isFilled, setFilled] = useState(false);
  // A layout effect runs before the screen is painted, and so does the render that `setFilled`
  // causes. On closing, `isOpen` is reset before the slice is cleared, so a late `change` can't
  // write into it.
  useLayoutEffect(() => {
    open();
    isOpen.current = true;
    setFilled(true);
    return () => {
      isOpen.current = false;
      actions.clearEditHouseInfo();
    };
  }, []);

  const change: Change<EstateEditRecord> = (changes) => {
    // An upload may finish after this page has closed, when `houseEdit` may hold another estate.
    if (!isOpen.current) return;
    // One change can set several keys: a district's name, for example, brings
    // `subordinateListKey`, from which its trade areas are loaded below. Each key is written to
    // the store by an action of its own.
    const all = withCompanions(changes, { areas, tradeAreas: tradeAreas.list ?? [] });
    for (const [key, value] of Object.entries(all))
      actions.editHouseChangeParam(key as never, value as never);
    // Trade areas are loaded again only when the district itself changes and has a key; other
    // edits leave the list alone.
    if ('subordinateList' in changes && all.subordinateListKey) loadTradeAreas(all.subordinateListKey);
  };

  const save = () => {
    if (!form.current?.check()) return;
    // Read from the store at the moment of saving, because this component doesn't subscribe to
    // `houseEdit` and has no copy of the values.
    const held = appStore.getState().houseEdit;
    // Shared by both ways of saving: `edit` calls it with the merged estate, the direct way with
    // `held`.
    const send = (estate: EstateEditRecord) =>
      EstateApi.postHouseManageUpdateHouseDetail(
        updateBodyOf(estate, sentValues(schema, estate), { isEdit, newHouseId: id, dictionaryId }),
      );
    runAction({
      request: isEdit && !dictionaryId ? edit(held, send) : () => send(held),
      success: '保存成功',
      failure: '上传失败',
      // After an edit the user returns to the page before; after adding, `EstateRevision` opens
      // instead.
      next: () => (isEdit ? NavigationService.goBack() : NavigationService.goPage({}, 'EstateRevision')),
    });
  };

  return (
    <FormScroll tabs={schema.map(({ title = '' }) => title)} bar={<SubmitBar text="保存" onPress={save} />}>
      {isFilled && <Fields ref={form} schema={schema} onChange={change} />}
    </FormScroll>
  );
}

interface FieldsProps {
  ref: Ref<FormHandle>;
  schema: FormSchema<EstateEditRecord>;
  onChange: Change<EstateEditRecord>;
}

/** Only the fields subscribe to the store, so typing doesn't re-render the whole page. */
const Fields = (props: FieldsProps) => <FormFields {...props} values={useSlice('houseEdit')} />;
