/*
 * Gives `SearchTypePage` the ledger's search types, placeholder and text rule, along with the
 * search in the route.
 */
import { useParams } from '@/core/hooks';
import { parameterTypeData } from '@/data/dataCenter/parameter/filters';
import { RegularUtil } from '@/utils/RegularUtil';
import { SearchTypePage } from '../SearchTypePage';

/** Edits the ledger's search. */
export default function ParameterSearch() {
  // `read` gives false for text with punctuation, else the trimmed text. Type 0 has the bare
  // placeholder 搜索.
  return (
    <SearchTypePage
      {...useParams('ParameterSearch')}
      types={parameterTypeData}
      placeholderOf={(type) => `搜索${type ? parameterTypeData[type]?.label : ''}`}
      read={(text) => !RegularUtil.hasPunctuation(text) && text.trim()}
    />
  );
}
