/** A code, as a number or numeric string. */
type Code = number | string;

export interface CorrectionAttachment {
  /** 1 for a picture. */
  fileType: number;
  fileUrl: string;
}

/** A mistake in one part of an estate's information. */
export interface CorrectionOption {
  correctTypeName: string;
  correctType: Code;
  correctContent: string;
  correctAttachmentList: CorrectionAttachment[];
}

export interface CorrectionListRow {
  id: string;
  houseName?: string;
  houseAddress?: string;
  correctNum?: string;
  correctSubmitTime?: string;
  /** 1 pending, 2 settled. */
  correctStatus?: Code;
  correctTypeNameList?: string[] | null;
}

export interface CorrectionRecord extends Omit<CorrectionListRow, 'correctTypeNameList'> {
  /** Where it was submitted: 1 in this app, 2 in the app "ZV管家". */
  correctChannel?: Code;
  createBy?: string;
  createCellPhone?: string | null;
  cityName?: string | null;
  caseFieldUserName?: string | null;
  caseFieldCellPhone?: string | null;
  correctOptionsList?: Partial<CorrectionOption>[] | null;
  correctHandlingTime?: string | null;
  correctResult?: string | null;
  correctResultAttachmentList?: CorrectionAttachment[] | null;
}

export interface CorrectionListQuery {
  page: number;
  size: number;
  isMyCorrect: boolean;
  search: string;
  correctStatus: number | null;
  correctType: Code | null;
}
