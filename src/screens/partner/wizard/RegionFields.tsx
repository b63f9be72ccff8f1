import { useEffect, useEffectEvent } from 'react';
import { SelectCell } from '@/component/zvComponent/forms/SelectCell';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { type RecordResult, useRecord } from '@/core/useRecord';
import type { RegionChoice, RegionRows } from '@/utils/regionChoice';

type Id = string | number;

interface Area {
  id: Id;
  name: string;
  areaCode: string;
}
interface TradeArea {
  id: Id;
  name: string;
}

export interface RegionRequests {
  getOperateCity: () => Promise<{ id: Id; name: string; cityCode: string }[] | null | undefined>;
  /** Loads a city's districts (`Area`) or, if it has none, its trade areas. */
  getSubordinateList: (params: {
    cityCode: string;
  }) => Promise<
    { show: true; list: Area[] | null } | { show: false; list: TradeArea[] | null } | null | undefined
  >;
  getTradeAreaList: (params: { cityAreaCode: string }) => Promise<TradeArea[] | null | undefined>;
}

interface RegionFieldsProps {
  values: RegionChoice;
  onChange: (changes: RegionChoice) => void;
  rows: RegionRows;
  /**
   * Receives which rows to show: some cities have no areas, and some areas no trade areas. A hidden row stays
   * hidden until another city or area is chosen.
   */
  onRowsChange: (rows: RegionRows) => void;
  requests: RegionRequests;
  isCityFixed?: boolean;
}

/** City, area and trade area in a form. The codes in `values` decide which options are loaded. */
export function RegionFields(props: RegionFieldsProps) {
  const { values, onChange, rows, onRowsChange, requests, isCityFixed } = props;
  const { cityCode, areaCode } = values;
  const cities = useRecord({
    id: isCityFixed ? undefined : 'all',
    once: true,
    request: requests.getOperateCity,
  });
  const below = useRecord({
    id: cityCode || undefined,
    once: true,
    request: (code) => requests.getSubordinateList({ cityCode: code }),
  });
  const areas = below.record?.show ? below.record.list : undefined;
  const hasAreas = !below.record || !!areas?.length;
  const belowArea = useRecord({
    id: (hasAreas && areaCode) || undefined,
    once: true,
    request: (code) => requests.getTradeAreaList({ cityAreaCode: code }),
  });
  const tradeAreas = hasAreas ? belowArea.record : (below.record?.list ?? []);

  const isShowArea = rows.isShowArea && hasAreas;
  const isShowTradeArea = rows.isShowTradeArea && tradeAreas?.length !== 0;
  /** Whether enough has loaded to tell which rows to show. */
  const isKnown = !!below.record && (!!tradeAreas || !areaCode);
  const areWrong = isKnown && (rows.isShowArea !== isShowArea || rows.isShowTradeArea !== isShowTradeArea);
  const tellRows = useEffectEvent(() => {
    onRowsChange({ isShowArea, isShowTradeArea });
    // The record's city has lost its areas, or all trade areas, since.
    if (!isShowArea && (areaCode || !isShowTradeArea)) onChange({ ...noArea, ...noTradeArea });
  });
  useEffect(() => {
    if (areWrong) tellRows();
  }, [areWrong]);

  const chooseCity = (id: Id | undefined) => {
    const city = cities.record?.find((item) => item.id === id);
    if (!city) return;
    onRowsChange({ isShowArea: true, isShowTradeArea: true });
    const { name, cityCode } = city;
    onChange({ cityName: name, cityCode, operateCityId: city.id, ...noArea, ...noTradeArea });
  };
  const chooseArea = (id: Id | undefined) => {
    const area = areas?.find((item) => item.id === id);
    if (!area) return;
    onRowsChange({ isShowArea: true, isShowTradeArea: true });
    onChange({ areaName: area.name, areaCode: area.areaCode, cityAreaId: area.id, ...noTradeArea });
  };
  const chooseTradeArea = (id: Id | undefined) => {
    const tradeArea = tradeAreas?.find((item) => item.id === id);
    if (tradeArea) onChange({ tradeAreaName: tradeArea.name, tradeAreaId: tradeArea.id });
  };

  const missing = !cityCode ? '请先选择运营城市' : '';
  return (
    <>
      <RegionCell
        title="运营城市"
        text={values.cityName}
        options={cities.record}
        result={cities}
        onChange={chooseCity}
        isFixed={isCityFixed}
      />
      {rows.isShowArea && (
        <RegionCell
          title="区"
          text={values.areaName}
          options={areas}
          result={below}
          missing={missing}
          onChange={chooseArea}
        />
      )}
      {rows.isShowTradeArea && (
        <RegionCell
          title="商圈"
          text={values.tradeAreaName}
          options={tradeAreas}
          result={below.record ? belowArea : below}
          missing={missing || (rows.isShowArea && !areaCode ? '请先选择区域' : '')}
          onChange={chooseTradeArea}
          // A trade area taken over from a company that lacks its area. Without the area, there are no options.
          isFixed={!!areas?.length && !rows.isShowArea}
        />
      )}
    </>
  );
}

const noArea = { areaName: '', areaCode: '', cityAreaId: '' };
const noTradeArea = { tradeAreaName: '', tradeAreaId: '' };

interface RegionCellProps {
  title: string;
  text: string | undefined;
  options: readonly { id: Id; name: string }[] | null | undefined;
  /** State of the request that loads the options. */
  result: RecordResult<unknown>;
  /** The message "请先选择…" if another row must be filled first. */
  missing?: string;
  onChange: (id: Id | undefined) => void;
  isFixed?: boolean;
}

function RegionCell({ title, text, options, result, missing, onChange, isFixed }: RegionCellProps) {
  const isAwaited = !options && !missing && !isFixed;
  const state = result.hasFailed ? '加载失败，点击重试' : '加载中…';
  return (
    <SelectCell
      title={title}
      isRequired
      text={text}
      placeholder={isAwaited ? state : undefined}
      options={missing ? [] : options?.map(({ id, name }) => ({ value: id, text: name }))}
      value={options?.find(({ name }) => name === text)?.id}
      onChange={onChange}
      onEmpty={() => {
        if (missing) return Toast.show(missing);
        if (!isAwaited) return;
        if (result.hasFailed) result.reload();
        Toast.show('正在加载，请稍候');
      }}
      isFixed={isFixed}
    />
  );
}
