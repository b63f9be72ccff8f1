/*
 * Builds a list tab for companies or stores from its description and connects the rows with
 * picking. `kind` selects the state that is read: for "company" these are `companyListData` and
 * `companyListLoading`. The picked rows' ids go to the specialist page, while the bar and note for
 * picking are returned as parts of the tab.
 */
import type { ReactElement } from 'react';
import type { ListTab } from '@/component/lists/FilteredTabs';
import { type Pick, useRowPicking } from '@/component/lists/useRowPicking';
import { NavigationService } from '@/core/NavigationService';
import { type PartnerKind, partnerLists } from '@/state/company/lists';
import type { CompanyListItem } from '@/state/company/types';
import { useSlice } from '@/store/appStore';
import type { AuthorityKey } from '@/utils/authority';

export interface PartnerTab {
  kind: PartnerKind;
  title: string;
  /** What the rows are. */
  word: string;
  /** Several of them can be given to another specialist. */
  changeGrant: AuthorityKey;
  /**
   * `pick` may be undefined, so a card must also draw without picking.
   */
  renderCard: (item: CompanyListItem, pick: Pick | undefined) => ReactElement;
  empty?: ReactElement;
  widen?: () => void;
}

/** A tab of partners. Its rows can be picked, to give them all to another specialist. */
export function usePartnerTab(tab: PartnerTab): ListTab<PartnerKind, CompanyListItem> {
  const { kind, title, word, changeGrant, renderCard, empty, widen } = tab;
  const slice = useSlice('company');
  const { pickOf, note, bottomBar } = useRowPicking({
    rows: slice[`${kind}ListData`],
    loading: slice[`${kind}ListLoading`],
    asked: partnerLists.askedFor(slice, kind),
    keyOf: ({ id }) => id,
    summary: ({ name, address }) => ({ title: name, detail: address }),
    word,
    subject: '外渠',
    grant: changeGrant,
    // `stop` goes along as `channelCallBack`, so the specialist page can end the picking.
    // `storeIds` holds company ids in the company tab; `enterFromCompany` tells the two apart.
    change: (picked, stop) =>
      NavigationService.goPage(
        {
          enterFromList: true,
          enterFromCompany: kind === 'company',
          storeIds: picked.map(({ id }) => id),
          channelCallBack: stop,
        },
        'ChannelSpecialist',
      ),
  });
  return {
    title,
    kind,
    empty,
    widen,
    skeleton: 'estateOperationList',
    // Adds the row's own pick state to the card, so the tab's `renderCard` needn't know how
    // picking works.
    renderCard: (item) => renderCard(item, pickOf(item)),
    note,
    bottomBar,
  };
}
