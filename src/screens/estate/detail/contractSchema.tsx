import type { FormSchema } from '@/component/forms/fields';
import { PdfCell } from '@/component/forms/PdfCell';
import { PhotosCell } from '@/component/zvComponent/forms/PhotosCell';
import type { ContractFile, EstateContractInfo } from '@/data/estate/types';

const AGREEMENT = 0;
const ENTRY_LETTER = 1;
export const PICTURES = 1;
export const PDF = 2;
/** A value of `form`: agreement and entry letter have separate upload fields. */
const EACH_PAPER = 3;
const COLLECTION = 2;
const photoTexts = { caption: '上传照片', permissionTexts: { request: '请开启', settings: '确认' } };

export interface ContractValues {
  /** 2: a collection of all papers, including the pre-sale permit; 1: any other contract. */
  contractType: number;
  paper: typeof AGREEMENT | typeof ENTRY_LETTER;
  form: typeof PICTURES | typeof PDF | typeof EACH_PAPER;
  presaleImages: string[];
  /** Pictures of the agreement (合作协议), or of the entry letter (进场函) if only that is submitted. */
  teamworkImages: string[];
  enterImages: string[];
  pdfFiles: ContractFile[];
}

export const isCollection = ({ contractType }: ContractValues) => contractType === COLLECTION;

/** Whether the user can upload both agreement and entry letter. Otherwise, they choose one of them. */
export const showsEachPaper = (values: ContractValues) => isCollection(values) || values.form === EACH_PAPER;

/** Whether pictures are required. With `EACH_PAPER`, the user can upload a PDF instead. */
const needsPictures = ({ form, pdfFiles }: ContractValues) => form !== EACH_PAPER || pdfFiles.length === 0;

const schemaFor = (showsEachPaper: boolean, needsPermit: boolean): FormSchema<ContractValues> => [
  {
    fields: [
      {
        kind: 'photos',
        key: 'presaleImages',
        title: '商品房预售许可证',
        limit: 5,
        ...photoTexts,
        isRequired: needsPermit,
      },
    ],
  },
  {
    title: showsEachPaper ? '楼盘合作协议' : undefined,
    fields: [
      {
        kind: 'radio',
        key: 'paper',
        title: '上传协议',
        isRequired: true,
        isTwoLine: true,
        isShown: () => !showsEachPaper,
        options: [
          { value: AGREEMENT, text: '楼盘合作协议' },
          { value: ENTRY_LETTER, text: '楼盘进场函' },
        ],
      },
      {
        kind: 'radio',
        key: 'form',
        title: '类型',
        isRequired: true,
        isTwoLine: true,
        // For an entry letter, the file type can only be changed from PDF to pictures.
        isShown: ({ paper, form }) =>
          form !== EACH_PAPER && (paper === AGREEMENT || (!showsEachPaper && form === PDF)),
        options: [
          { value: PICTURES, text: '上传合同图片' },
          { value: PDF, text: '上传合同pdf' },
        ],
      },
      {
        kind: 'custom',
        key: 'teamworkImages',
        dependsOn: ['paper', 'pdfFiles'],
        title: '上传照片',
        isRequired: needsPictures,
        isShown: ({ form }) => form !== PDF,
        describe: ({ teamworkImages }) => ({ photos: teamworkImages }),
        // The `key` stops running uploads when the user switches between agreement and entry letter.
        render: (values, change) => (
          <PhotosCell
            key={values.paper}
            title="上传照片"
            isRequired={needsPictures(values)}
            limit={20}
            {...photoTexts}
            value={values.teamworkImages}
            onChange={(images) => change({ teamworkImages: images })}
          />
        ),
      },
      {
        kind: 'custom',
        key: 'pdfFiles',
        dependsOn: ['paper'],
        title: '附件',
        isRequired: ({ form }) => form === PDF,
        isShown: ({ form }) => form !== PICTURES,
        describe: ({ pdfFiles }) => ({ text: pdfFiles.map(({ name }) => name).join('、') }),
        render: ({ paper, form, pdfFiles }, change) => (
          <PdfCell
            key={paper}
            title="附件"
            isRequired={form === PDF}
            files={pdfFiles}
            onChange={(files) => change({ pdfFiles: files })}
          />
        ),
      },
    ],
  },
  {
    fields: [
      {
        kind: 'photos',
        key: 'enterImages',
        title: '楼盘进场函',
        limit: 20,
        ...photoTexts,
        isShown: () => showsEachPaper,
      },
    ],
  },
];

const collectionSchema = schemaFor(true, true);
const severalSchema = schemaFor(true, false);
const paperSchema = schemaFor(false, false);

export function schemaOf(values: ContractValues) {
  if (isCollection(values)) return collectionSchema;
  return showsEachPaper(values) ? severalSchema : paperSchema;
}

export const emptyContract: ContractValues = {
  contractType: 1,
  paper: AGREEMENT,
  form: PICTURES,
  presaleImages: [],
  teamworkImages: [],
  enterImages: [],
  pdfFiles: [],
};

const urlsOf = (images: EstateContractInfo['presellImgs']) => (images ?? []).map(({ url }) => url);

/**
 * Returns the form's values for a submitted contract. If it has several papers, each gets its own field, so
 * that a new submission keeps them all.
 */
export function valuesOf(contract: EstateContractInfo): ContractValues {
  const contractType = contract.contractType ?? 1;
  const agreement = urlsOf(contract.teamworkImgs);
  const letter = urlsOf(contract.enterImgs);
  const pdfFiles = contract.pdfFiles ?? [];
  const isSingle = contractType === 1;
  // In a collection, the entry letter (进场函) doesn't count, as it always has a field of its own.
  const papers = [agreement, pdfFiles, isSingle ? letter : []].filter((files) => files.length > 0);
  const isSeveral = papers.length > 1;
  const isPdfAgreement = isSingle && pdfFiles.length > 0 && contract.agreementType !== 2;
  const single = contract.subContractType === PDF ? PDF : PICTURES;
  return {
    contractType,
    paper: isSeveral || agreement.length > 0 || isPdfAgreement ? AGREEMENT : ENTRY_LETTER,
    form: isSeveral ? EACH_PAPER : single,
    presaleImages: urlsOf(contract.presellImgs),
    teamworkImages: isSingle && !isSeveral && agreement.length === 0 ? letter : agreement,
    enterImages: letter,
    pdfFiles,
  };
}
