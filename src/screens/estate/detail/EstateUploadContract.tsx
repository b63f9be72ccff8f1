/*
 * Collects the papers of an estate's contract in one form and uploads them. For a resubmission,
 * the earlier contract is loaded first and `valuesOf` turns it into form values; otherwise the
 * form starts from `emptyContract`. The form holds its values in local state and derives the
 * schema from them at each render, so the values decide which fields appear. On submit, a
 * resubmission goes through `edit`, which hands the merged values to `upload`, while a first
 * submission calls `upload` directly.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormFields } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField, isFilled } from '@/component/forms/validation';
import { LoadedTab } from '@/component/records/LoadedTab';
import { SubmitBar } from '@/component/SubmitBar';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';
import { onlyFile } from '@/data/estate/form/record';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import {
  type ContractValues,
  emptyContract,
  isCollection,
  PDF,
  PICTURES,
  schemaOf,
  showsEachPaper,
  valuesOf,
} from './contractSchema';

/** Submits an estate's contract, or resubmits a rejected one. */
export default function EstateUploadContract() {
  const { id, isEdit } = useParams('EstateUploadContract');
  return (
    <View style={styles.page}>
      <PageHeader title="上传合同" />
      {isEdit ? <FormerContract id={id} /> : <ContractForm id={id} />}
    </View>
  );
}

/**
 * `ContractForm` reads `former` into its state only when it mounts, so it is rendered inside the
 * callback, where the contract is already there. Mounted earlier, it would keep the empty values.
 */
function FormerContract({ id }: { id: string }) {
  const result = useRecord({ id, once: true, request: EstateApi.getEstateDetailContractInfo });
  return (
    <LoadedTab result={result}>
      {(contract) => <ContractForm id={id} former={valuesOf(contract)} />}
    </LoadedTab>
  );
}

function ContractForm({ id, former }: { id: string; former?: ContractValues }) {
  const [values, setValues] = useState(former ?? emptyContract);
  const schema = schemaOf(values);
  // The grouped keys depend on each other: for a single entry letter, `valuesOf` puts the letter's
  // pictures into `teamworkImages` and sets `paper` to match. Taking `paper` from one version and
  // `teamworkImages` from another could upload a letter's pictures as an agreement.
  // `presaleImages` stands alone, so it isn't in the group.
  const edit = useConcurrentEdit({
    opened: former ?? emptyContract,
    load: async () => {
      const now = await EstateApi.getEstateDetailContractInfo(id);
      // A null or undefined answer is passed on as it is, because `valuesOf` reads properties of
      // its argument and would throw.
      return now && valuesOf(now);
    },
    together: [['contractType', 'paper', 'form', 'teamworkImages', 'enterImages', 'pdfFiles']],
    compared: { pdfFiles: onlyFile },
    // The schema comes from the contract being described, not from the form's current values,
    // since the two may show different papers.
    describe: (key, contract) => describeField(schemaOf(contract), key, contract),
  });
  const submit = () =>
    runAction({
      request: former ? edit(values, (merged) => upload(id, merged)) : () => upload(id, values),
      success: '上传成功',
      next: NavigationService.goBack,
    });
  // Switching between agreement and entry letter empties the pictures and PDFs, which belong to
  // the paper chosen before; pre-sale pictures stay. Choosing the same paper again keeps
  // everything. `paper` can be 0, so the test compares with undefined instead of checking for a
  // truthy value.
  const change = (changes: Partial<ContractValues>) => {
    const isOtherPaper = changes.paper !== undefined && changes.paper !== values.paper;
    // Here `former` is the current state, not the prop of the same name. `changes` is spread last,
    // so files that arrive together with a new paper survive the emptying.
    setValues((former) => ({
      ...former,
      ...(isOtherPaper && { teamworkImages: [], enterImages: [], pdfFiles: [] }),
      ...changes,
    }));
  };
  // The button is disabled while `isFilled` fails, so `submit` has no check of its own.
  return (
    <FormScroll bar={<SubmitBar text="提交" disabled={!isFilled(schema, values)} onPress={submit} />}>
      <FormFields schema={schema} values={values} onChange={change} />
      {!showsEachPaper(values) && (
        <View style={styles.notice}>
          <Image source={AppImages.estateWarningTime} style={styles.icon} />
          <Text style={styles.noticeText}>有合同只需上传合同，没有合同时请上传进场函</Text>
        </View>
      )}
    </FormScroll>
  );
}

/**
 * Sends only the files that fit the chosen form: a PDF submission drops the agreement's pictures,
 * a picture submission drops the PDFs, and `EACH_PAPER` keeps both. `agreementType` is 3 for a
 * collection, otherwise 1 for an agreement (`paper` 0) and 2 for an entry letter (`paper` 1). For
 * a lone letter loaded with pictures a and b, removing b and adding c sends a and c as
 * `teamworkImages`, but only a as `enterImages`.
 */
const upload = (id: string, values: ContractValues) => {
  const { paper, form, presaleImages, teamworkImages, enterImages, contractType, pdfFiles } = values;
  return EstateApi.uploadContract({
    id,
    presaleImages,
    teamworkImages: form === PDF ? [] : teamworkImages,
    // Without a field of its own, the entry letter is edited in `teamworkImages`.
    enterImages: showsEachPaper(values)
      ? enterImages
      : enterImages.filter((image) => teamworkImages.includes(image)),
    agreementType: isCollection(values) ? 3 : paper + 1,
    contractType,
    pdfFiles: form === PICTURES ? [] : pdfFiles,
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
