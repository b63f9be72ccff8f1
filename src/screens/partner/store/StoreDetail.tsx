/*
 * Loads one store by the route's id and shows its audit state, facts and photos, with the audit
 * actions below. `useRecord` holds the record, and `RecordPage` hands it to the render functions
 * for the foot, the actions and the content. The same record feeds `usePartnerAudit`, which
 * supplies the actions, their dialog and the contact grant. From here the user can go on to the
 * edit form, the reject history or the QR code page.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LatestReject } from '@/component/records/LatestReject';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { ifStoreUnchanged } from '@/data/partner/company/ifUnchanged';
import { auditStatus } from '@/data/partner/company/types';
import type { StoreDetail as Store } from '@/data/partner/store/types';
import { coordinateText } from '@/utils/format';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { SpecialistRow } from '../audit/SpecialistRow';
import { stateOf } from '../audit/stateOf';
import { usePartnerAudit } from '../audit/usePartnerAudit';

/** A store's submitted data, with its audit. */
export default function StoreDetail() {
  const { storeId, status } = useParams('StoreDetail');
  // `result.record` is empty until the request has answered, hence the optional chaining in the
  // two hook calls below. Inside `RecordPage` the render functions receive the store itself.
  const result = useRecord({ id: storeId, request: (id) => CompanyApi.getStoreDetail({ storeId: id }) });
  // Takes both the status the page was opened with and the one just loaded, which can differ if
  // the store was audited in the meantime.
  useRowStatus('partners', status, result.record?.status?.statusId);
  // The hook runs on every render, also before the record is there, so it must cope with an
  // undefined status. `ifStoreUnchanged` is rebuilt from the latest loaded record, so a reload
  // also renews what later actions are checked against.
  const { actionsOf, dialog, contactGrant } = usePartnerAudit('store', storeId, {
    status: result.record?.status,
    ifUnchanged: ifStoreUnchanged(storeId, result.record),
  });

  // Hands the whole loaded store to the form, with `isEditStore` marking it as an edit of an
  // existing store. A store without a company passes an empty `companyId`.
  const resubmit = (store: Store) =>
    NavigationService.goPage(
      { storeDetailData: store, isEditStore: true, companyId: store.companyId ?? '' },
      'AddStoreCompany',
    );

  // `dialog` stands beside `RecordPage`, not in its content, so it doesn't depend on what the page
  // currently renders for the record.
  return (
    <>
      <RecordPage
        title="门店信息"
        result={result}
        foot={(store) => <SpecialistRow partner={store} grant={contactGrant} />}
        actions={(store) =>
          actionsOf({
            specialist: store,
            cityCode: store.cityCode,
            // The closure binds the store that is on display, so the form opens with the data the
            // user has just seen.
            resubmit: () => resubmit(store),
          })
        }
      >
        {(store) => (
          <ScrollPage style={styles.page} contentContainerStyle={styles.sections}>
            <View>
              <RecordStatus state={stateOf(store.status)} />
              {store.status?.statusId === auditStatus.rejected && (
                <LatestReject
                  reason={store.reason}
                  onHistory={() => NavigationService.goPage({ storeId, reasonType: 2 }, 'RejectReason')}
                />
              )}
            </View>
            <Facts store={store} />
            <Photos store={store} />
          </ScrollPage>
        )}
      </RecordPage>
      {dialog}
    </>
  );
}

/**
 * The button for the QR code appears only for a store that has passed its audit; for other states
 * `action` is false and the section's heading has no button. It passes the full store along,
 * because the QR code page reads name, address and `qrUrl` from its route parameters and loads
 * nothing itself. Long texts get `lines: 100` so that they can wrap, while the short ones keep the
 * default of `RecordRows`.
 */
const Facts = ({ store }: { store: Store }) => (
  <>
    <Section icon={AppImages.storeCompanyImg} title="公司信息">
      <RecordRows
        rows={[
          { label: '公司名称', value: store.companyName, lines: 100 },
          { label: '公司法人', value: store.companyLegalPersonName },
          { label: '地址', value: store.companyAddress, lines: 100 },
        ]}
      />
    </Section>
    <Section
      icon={AppImages.storemd}
      title="门店信息"
      action={
        store.status?.statusId === auditStatus.passed && (
          <Button
            type="primary"
            line
            size="small"
            text="下载门店二维码"
            style={styles.button}
            onPress={() => NavigationService.goPage({ storeDetailData: store }, 'StoreQRcode')}
          />
        )
      }
    >
      <RecordRows
        rows={[
          { label: '门店名称', value: store.name, lines: 100 },
          { label: '城市', value: store.cityName },
          { label: '区', value: store.areaName },
          { label: '商圈', value: store.tradeAreaName },
          { label: '具体地址', value: store.address, lines: 100 },
          {
            label: '门店经纬度',
            value: (
              <Text style={styles.position}>
                {`经度 ${coordinateText(store.longitude)}\n纬度 ${coordinateText(store.latitude)}`}
              </Text>
            ),
          },
          { label: '门店经纬度地址', value: store.locationAddress, lines: 100 },
        ]}
      />
    </Section>
  </>
);

const Photos = ({ store }: { store: Store }) => {
  // The identity card and the licence are single URLs, wrapped in a list to match the other
  // groups, and their titles stay even without a photo. The last three groups are dropped if their
  // list is missing or empty. A store with only a licence and two door photos thus gets three
  // groups: identity card, licence and door.
  const groups = [
    { title: '法人身份证', photos: [store.idCardImg ?? ''] },
    { title: '营业执照', photos: [store.businessLicense ?? ''] },
    ...[
      { title: '门店门头', photos: store.doorHeadImgs },
      { title: '地址照', photos: store.addressImgs },
      { title: '经纪人合照', photos: store.groupPhotoImgs },
    ].filter((group) => !!group.photos?.length),
  ];
  // `filter(Boolean)` removes the '' that stands for a missing single photo, so `['']` becomes an
  // empty list and no blank picture is requested. The titles serve as keys and must stay distinct.
  return (
    <View style={styles.photos}>
      {groups.map(({ title, photos }) => (
        <PhotoGroup key={title} title={title} photos={photos?.filter(Boolean)} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  sections: { gap: scaleSize(16), paddingBottom: scaleSize(48) },
  button: { width: scaleTextHeight(240), borderRadius: scaleSize(48) },
  position: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  photos: { paddingTop: scaleSize(16), backgroundColor: '#FFFFFF' },
});
