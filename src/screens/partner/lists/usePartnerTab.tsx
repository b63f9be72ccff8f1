/*
 * Turns the description of a company or store tab into a `ListTab` and adds the picking of rows.
 * Picked rows go to the `ChannelSpecialist` page, which makes the change and reports back through
 * the callbacks it was given.
 */
import type { ReactElement } from 'react';
import type { ListTab } from '@/component/lists/FilteredTabs';
import { type RowPick, useRowPicking } from '@/component/lists/useRowPicking';
import { NavigationService } from '@/core/NavigationService';
import { type PartnerChoices, type PartnerKind, partnerLists } from '@/data/partner/company/lists';
import type { CompanyListItem } from '@/data/partner/company/types';
import type { AuthorityKey } from '@/utils/authority';

export interface PartnerTab {
  kind: PartnerKind;
  title: string;
  /** Names the rows: '公司'/'门店'. */
  rowName: string;
  /** Allows assigning several rows to another specialist. */
  changeGrant: AuthorityKey;
  /** Loads a row's record. */
  read: (item: CompanyListItem) => Promise<unknown>;
  /**
   * `pick` is undefined while rows can't be picked; the card then opens on a tap.
   */
  renderCard: (item: CompanyListItem, pick: RowPick | undefined) => ReactElement;
  empty?: (list: PartnerChoices) => ReactElement;
}

/** A tab of companies or stores. Several can be assigned to another specialist at once. */
export function usePartnerTab(tab: PartnerTab): ListTab<PartnerKind, PartnerChoices, CompanyListItem> {
  const { kind, title, rowName, changeGrant, read, renderCard, empty } = tab;
  const { pickOf, note, bottomBar } = useRowPicking({
    keyOf: partnerLists.keyOf,
    summary: ({ name, address }) => ({ title: name, detail: address }),
    rowName,
    subject: '外渠',
    grant: changeGrant,
    read,
    // Only opens the page; the change is made there. `storeIds` holds company ids when
    // `enterFromCompany` is true. `onDone` runs after success, and `onApiError` tells the page
    // which of the picked rows are left after a refusal.
    change: (picked, { onDone, onApiError }) =>
      NavigationService.goPage(
        {
          enterFromList: true,
          enterFromCompany: kind === 'company',
          storeIds: picked.map(({ id }) => id),
          channelCallBack: onDone,
          onApiError,
        },
        'ChannelSpecialist',
      ),
  });
  return {
    title,
    kind,
    empty,
    skeleton: 'estateOperationList',
    // Adds the row's picking state, which the list itself doesn't know about.
    renderCard: (item) => renderCard(item, pickOf(item)),
    note,
    bottomBar,
  };
}
