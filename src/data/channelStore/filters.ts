/** What a search looks for. The backend asks for `status`. */
export const channelStoreTypeData = [
  { label: '门店名称', status: 1 },
  { label: '外渠', status: 2 },
];
