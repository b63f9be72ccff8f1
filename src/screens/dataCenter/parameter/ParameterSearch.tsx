import { parameterTypeData } from '@/state/parameter/filters';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { RegularUtil } from '@/utils/RegularUtil';
import { SearchTypePage } from '../SearchTypePage';

/** What the ledger is searched for, and where. */
export default function ParameterSearch() {
  return (
    <SearchTypePage
      applied={useSlice('parameter')}
      types={parameterTypeData}
      placeholderOf={(type) => `搜索${type ? parameterTypeData[type]?.label : ''}`}
      read={(text) => !RegularUtil.hasPunctuation(text) && text.trim()}
      onApply={actions.parameterChangePara}
    />
  );
}
