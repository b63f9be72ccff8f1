import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadedTab } from '@/component/estate/LoadedTab';
import { FormFields } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { isFilled } from '@/component/forms/rules';
import { SubmitBar } from '@/component/SubmitBar';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/state/estate/EstateApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import {
  type ContractValues,
  emptyContract,
  isCollection,
  PDF,
  PICTURES,
  tableOf,
  valuesOf,
} from './contractTable';

/** Hands in an estate's contract, or a rejected one again. */
export default function EstateUploadContract() {
  const { id, isEdit } = useParams('EstateUploadContract');
  return (
    <View style={styles.page}>
      <PageHeader title="上传合同" />
      {isEdit ? <FormerContract id={id} /> : <ContractForm id={id} initial={emptyContract} />}
    </View>
  );
}

function FormerContract({ id }: { id: string }) {
  const view = useRecord({ id, once: true, request: EstateApi.getEstateDetailContractInfo });
  return (
    <LoadedTab view={view}>{(contract) => <ContractForm id={id} initial={valuesOf(contract)} />}</LoadedTab>
  );
}

function ContractForm({ id, initial }: { id: string; initial: ContractValues }) {
  const [values, setValues] = useState(initial);
  const table = tableOf(values);
  const change = (changes: Partial<ContractValues>) => {
    const isOtherPaper = changes.paper !== undefined && changes.paper !== values.paper;
    setValues((former) => ({
      ...former,
      ...(isOtherPaper && { teamworkImages: [], enterImages: [], pdfFiles: [] }),
      ...changes,
    }));
  };
  return (
    <FormScroll
      bar={<SubmitBar text="提交" disabled={!isFilled(table, values)} onPress={() => submit(id, values)} />}
    >
      <FormFields table={table} values={values} onChange={change} />
      {!isCollection(values) && (
        <View style={styles.notice}>
          <Image source={AppImages.estateWarningTime} style={styles.icon} />
          <Text style={styles.noticeText}>有合同只需上传合同，没有合同时请上传进场函</Text>
        </View>
      )}
    </FormScroll>
  );
}

const submit = (id: string, values: ContractValues) => {
  const { paper, form, presaleImages, teamworkImages, enterImages, contractType, pdfFiles } = values;
  runAction({
    request: () =>
      EstateApi.uploadContract({
        id,
        presaleImages,
        teamworkImages: form === PICTURES ? teamworkImages : [],
        enterImages,
        agreementType: isCollection(values) ? 3 : paper + 1,
        contractType,
        pdfFiles: form === PDF ? pdfFiles : [],
      }),
    success: '上传成功',
    delay: 0,
    next: NavigationService.goBack,
  });
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(24),
  },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  noticeText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: THEME_COLOR },
});
