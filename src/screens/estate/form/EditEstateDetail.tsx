/*
 * Loads the data for the short estate form, keeps the user's input in local state and saves it as
 * a new or a changed estate. `load` serves twice: it fills the page when it opens, and
 * `useConcurrentEdit` calls it again for the estate's present state, so both versions have the
 * same format. District and trade area are linked throughout, since the choice of trade areas
 * depends on the district. Before a request, `bodyOf` converts the form's values into what the
 * backend receives.
 */
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField } from '@/component/forms/validation';
import { RecordPage } from '@/component/records/RecordPage';
import { SubmitBar } from '@/component/SubmitBar';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';
import type { CityArea, EstateBaseRecord, TradeArea } from '@/data/estate/types';
import { typedAmount } from '@/utils/amounts';
import { cityAreas, tradeAreasOf, useTradeAreas } from './places';
import { type ShortRecord, shortSchema } from './shortSchema';

interface Loaded {
  areas: CityArea[];
  tradeAreas: TradeArea[];
  record: ShortRecord;
}

/** Adds an estate with its basic facts, or edits them. */
export default function EditEstateDetail() {
  const { id = '', isEdit = false } = useParams('EditEstateDetail');
  // A new estate has no id yet, so the record goes by the constant `form`, and the closure passes
  // the real id.
  const result = useRecord({ id: 'form', once: true, request: () => load(isEdit ? id : undefined) });
  return (
    <RecordPage title="楼盘信息" result={result}>
      {(loaded) => <ShortForm {...loaded} />}
    </RecordPage>
  );
}

/**
 * Without a day it gives today, because `dayjs(undefined)` is the current time. `dayjs(null)`
 * would be an invalid date, hence the `?? undefined`. Month and day have no leading zeros, as in
 * `3-5` for 5 March.
 */
const dayText = (day?: string | null) => dayjs(day ?? undefined).format('YYYY-M-D');

/**
 * Returns undefined if the districts or trade areas are missing, and passes on a missing estate's
 * own null or undefined. Without an id, the record has only today's date for both days.
 */
async function load(id: string | undefined): Promise<Loaded | null | undefined> {
  // Districts and estate don't depend on each other and load in parallel. The trade areas must
  // wait, as the estate names the district they belong to.
  const [areas, estate] = await Promise.all([
    cityAreas(),
    id ? EstateApi.getEditEstateDetail(id) : undefined,
  ]);
  if (!areas) return undefined;
  if (!id) return { areas, tradeAreas: [], record: { openDate: dayText(), checkDate: dayText() } };
  if (!estate) return estate;
  // If the estate's district isn't in the list, no trade areas are requested, and both
  // `projectRegion` and `projectTrade` are left undefined below.
  const area = areas.find((entry) => entry.id === estate.projectRegion);
  const tradeAreas = area ? await tradeAreasOf(area) : [];
  if (!tradeAreas) return undefined;
  // A missing date stays null, which `dayText` alone would turn into today. Ids are taken from the
  // lists, so the form can't hold a place that its options lack.
  const record = {
    ...estate,
    price: typedAmount(estate.price),
    openDate: estate.openDate ? dayText(estate.openDate) : null,
    checkDate: estate.checkDate ? dayText(estate.checkDate) : null,
    projectRegion: area?.id,
    projectTrade: tradeAreas.find((entry) => entry.id === estate.projectTrade)?.id,
  };
  return { areas, tradeAreas, record };
}

function ShortForm({ areas, tradeAreas: loadedTradeAreas, record: loaded }: Loaded) {
  const { id = '', isEdit = false } = useParams('EditEstateDetail');
  const [record, setRecord] = useState(loaded);
  const { tradeAreas, loadTradeAreas } = useTradeAreas(loadedTradeAreas);
  const form = useRef<FormHandle>(null);
  const schema = shortSchema(areas, tradeAreas);

  // A new district empties the trade area, even if the same change contains one, because this
  // entry is spread after `changes`. The `in` test also catches a district that is being cleared.
  // An empty string for a date becomes today, while null is kept.
  const change = (changes: Partial<ShortRecord>) => {
    setRecord((current) => ({
      ...current,
      ...changes,
      ...('projectRegion' in changes && { projectTrade: '' }),
      // Unticking "暂无" sets today if no date was entered before.
      ...(changes.openDate === '' && { openDate: dayText() }),
      ...(changes.checkDate === '' && { checkDate: dayText() }),
    }));
    const area = changes.projectRegion && areas.find((entry) => entry.id === changes.projectRegion);
    if (area) loadTradeAreas(area);
  };

  /** Lets `describe` name a trade area that a colleague has picked in another district. */
  const others = useRef<TradeArea[]>([]);
  // Only used when editing, so `id` is set whenever `load` runs here. A trade area without its
  // district, or a longitude without its latitude, would point to the wrong place, so each group
  // is handled together.
  const edit = useConcurrentEdit({
    opened: loaded,
    load: async () => {
      const now = await load(id);
      if (!now) return now;
      // Stored before the record is returned, so that the names are there when `describe` is
      // called. A ref is enough, since nothing on the page renders from it.
      others.current = now.tradeAreas;
      return now.record;
    },
    together: [
      ['projectRegion', 'projectTrade'],
      ['longitude', 'latitude', 'locationAddress'],
    ],
    describe: (key, values) =>
      describeField(
        shortSchema(areas, { list: [...(tradeAreas.list ?? []), ...others.current] }),
        key,
        values,
      ),
  });

  // The form holds the price as text and the district as an id. The body needs a number and also
  // the district's area code, which is undefined if the id matches no district.
  const bodyOf = (values: ShortRecord) =>
    ({
      ...values,
      price: Number(values.price),
      projectRegionAreaCode: areas.find((area) => area.id === values.projectRegion)?.areaCode,
    }) as EstateBaseRecord;
  const save = () => {
    // Nothing is sent if the check fails, or if the form isn't mounted.
    if (!form.current?.check()) return;
    runAction({
      request: isEdit
        ? edit(record, (values) => EstateApi.editEstateDetail({ ...bodyOf(values), id }))
        : () => EstateApi.addEstateDetail(bodyOf(record)),
      success: isEdit ? '修改成功' : '新增成功',
      next: NavigationService.goBack,
    });
  };

  return (
    <FormScroll bar={<SubmitBar text="保存" onPress={save} />}>
      <FormFields ref={form} schema={schema} values={record} onChange={change} />
    </FormScroll>
  );
}
