/*
 * Runs the real estate schema in a form with local sample options. The schema is rebuilt on each
 * render from the current estate, so the trade areas follow the chosen district. Saving asks the
 * form through its ref to check itself, then counts the values that would be sent and shows a
 * toast; no request is made.
 */
import { useRef, useState } from 'react';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { sentValues } from '@/component/forms/validation';
import { SubmitBar } from '@/component/SubmitBar';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import type { EstateEditRecord } from '@/data/estate/form/types';
import { estateSchema } from '@/screens/estate/form/estateSchema';

const options = {
  decorationStandard: ['毛坯', '精装'],
  status: ['待售', '在售'],
  houseKeeperType: ['普通住宅', '别墅'],
  isDevelopersRechecking: ['是', '否'],
  newHouseType: ['板楼', '塔楼'],
  propertyFixedYear: ['40年', '70年'],
  waterElectricity: ['民用', '商用'],
  heatingType: ['集中', '自采暖'],
};
/**
 * The keys double as the district options. 相城区 has an empty list, to show a district without trade
 * areas.
 */
const tradeAreas: Record<string, string[]> = { 吴中区: ['木渎', '越溪'], 姑苏区: ['观前'], 相城区: [] };

/** A long form, generated from a schema. */
export default function FormsTable() {
  const form = useRef<FormHandle>(null);
  const [estate, setEstate] = useState<EstateEditRecord>({ contractFileUploadType: [0] });
  // An unset district matches no key, so the list below falls back to empty. Choosing 吴中区 gives 木渎
  // and 越溪, each with its name as id.
  const area = estate.subordinateList ?? '';
  const schema = estateSchema({
    houseId: '',
    isNameFixed: false,
    options,
    areas: Object.keys(tradeAreas),
    tradeAreas: { list: tradeAreas[area]?.map((name) => ({ id: name, name })) ?? [] },
  });
  // Without a mounted form, or when the check fails, no toast appears from here.
  const save = () => {
    if (form.current?.check()) Toast.success(`${Object.keys(sentValues(schema, estate)).length}项已保存`);
  };
  return (
    <FormScroll tabs={schema.map(({ title = '' }) => title)} bar={<SubmitBar text="保存" onPress={save} />}>
      <FormFields
        ref={form}
        schema={schema}
        values={estate}
        onChange={(changes) => setEstate((current) => ({ ...current, ...changes }))}
      />
    </FormScroll>
  );
}
