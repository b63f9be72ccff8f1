/*
 * Builds the schema row for a region, for use in both the company's and the store's form. The
 * region's values come in through the form, but the flags for the shown rows are read from the
 * named slice. The onRowsChange passed in must therefore update that same slice, or the rows won't
 * follow.
 */
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { useSlice } from '@/store/appStore';
import type { RegionChoice, RegionRows } from '@/utils/regionChoice';
import { RegionFields } from './RegionFields';

interface OfRegion {
  region: RegionChoice;
}

interface RegionProps extends OfRegion {
  /** The slice of the app's state that holds the form. */
  slice: 'company' | 'store';
  onChange: (changes: OfRegion) => void;
  onRowsChange: (rows: RegionRows) => void;
}

/** The region of a company or a store: its city, area and trade area. */
export const regionRow = ({ slice, onRowsChange }: Pick<RegionProps, 'slice' | 'onRowsChange'>) => ({
  kind: 'custom' as const,
  key: 'region' as const,
  title: '运营城市',
  describe: ({ region }: OfRegion) => ({
    text: [region.cityName, region.areaName, region.tradeAreaName].filter(Boolean).join(' - '),
  }),
  render: ({ region }: OfRegion, onChange: RegionProps['onChange']) => (
    <Region slice={slice} region={region} onChange={onChange} onRowsChange={onRowsChange} />
  ),
});

/**
 * A component rather than part of render, because it reads the slice with a hook. Partial changes
 * are merged into the region, so choosing an area keeps the city.
 */
function Region({ slice, region, onChange, onRowsChange }: RegionProps) {
  // Once the form has been submitted before, its city can't be changed.
  const { isShowArea, isShowTradeArea, submittedBefore } = useSlice(slice);
  return (
    <RegionFields
      values={region}
      onChange={(changes) => onChange({ region: { ...region, ...changes } })}
      rows={{ isShowArea, isShowTradeArea }}
      onRowsChange={onRowsChange}
      requests={CompanyApi}
      isCityFixed={!!submittedBefore}
    />
  );
}
