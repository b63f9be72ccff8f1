/** The fields to search in. `status` is sent as `queryType`. */
export const channelStoreTypeData = [
  { label: '门店名称', status: 1 },
  { label: '外渠', status: 2 },
];
