/*
 * Shows orders as cards under tabs that can be searched and filtered. Each tab names the kind of
 * order it lists, except 带看, which holds two labelled lists of its own. `FilteredTabs` gets these
 * tabs together with the `galleryOrders` definition and the choices in `offers`. Cards and buttons
 * answer a tap with a toast.
 */
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { RecordCard } from '@/component/records/RecordCard';
import { SubmitBar } from '@/component/SubmitBar';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import type { OperationListItem } from '@/data/estateOperation/types';
import { showTakeLookStatus, takeLookStatusColor } from '@/utils/orderStatus';
import { galleryOrders } from './orderLists';

/**
 * Shared by all the lists. One status number gives both the text and the colour of the tag, and an
 * order without a `reportNum` passes an empty string to the toast.
 */
const renderCard = ({ reportNum, estateName, customName, status }: OperationListItem) => (
  <RecordCard
    title={estateName}
    tag={{ text: showTakeLookStatus(status), color: takeLookStatusColor(status) }}
    rows={[
      { label: '报备单号', value: reportNum },
      { label: '客源', value: customName },
    ]}
    onPress={() => Toast.show(reportNum ?? '')}
  />
);

const offers = {
  companies: [
    { key: 'A1', value: '同程渠道' },
    { key: 'A2', value: '远山渠道' },
  ],
};

/** Four order lists in three tabs. */
const Orders = () => (
  <FilteredTabs
    definition={galleryOrders}
    placeholder="报备单号、楼盘名称、地址、客源姓名、电话"
    offers={offers}
    tabs={[
      {
        title: '报备',
        kind: 'report',
        renderCard,
        action: { icon: AppImages.add, label: '新增报备', onPress: () => Toast.show('新增报备') },
      },
      {
        title: '带看',
        lists: [
          { label: '首访', kind: 'takeLook', renderCard },
          { label: '复访', kind: 'takeLookAgain', renderCard },
        ],
      },
      {
        title: '认购',
        kind: 'subscribe',
        renderCard,
        bottomBar: <SubmitBar text="新增认购" onPress={() => Toast.show('新增认购')} />,
      },
    ]}
  />
);

export default Orders;
