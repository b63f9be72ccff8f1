import { randomUUID } from 'node:crypto';
import { picture } from '../pictures.ts';
import { dateTime } from '../time.ts';
import { notesFile } from './notes.ts';

/** `none`: no contract was submitted yet. `toMaintain`: the estate's details must still be filled in. */
export const auditStatus = { none: 0, pending: 1, passed: 2, rejected: 3, toMaintain: 4 } as const;

export interface Rejection {
  id: string;
  auditTime: string;
  remark: string;
}

interface Audit<Status> {
  status: Status;
  /** Lists are sorted by this time, newest first. */
  changedAt: number;
  /** Newest first. */
  rejections: Rejection[];
}

export const fileType = { agreement: 1, permit: 2, entryLetter: 3, pdf: 4 } as const;

export interface ContractFile {
  name: string;
  imgType: 1 | 2 | 3 | 4;
  imgUrl: string;
}

export interface Contract extends Audit<0 | 1 | 2 | 3> {
  /** 2: a collection of agreement, entry letter and pre-sale permit; 1: any other contract. */
  kind: 1 | 2;
  /** What was submitted: 1 agreement, 2 entry letter, 3 all papers. */
  agreementType?: number;
  files: ContractFile[];
}

export type Release = Audit<1 | 2 | 3 | 4>;

export interface FollowUp {
  time: string;
  memo: string;
  surveyUserId: string;
}

export const rejection = (remark: string, time: number): Rejection => ({
  id: randomUUID(),
  auditTime: dateTime(time),
  remark,
});

export const noContract = (changedAt: number): Contract => ({
  status: auditStatus.none,
  changedAt,
  rejections: [],
  kind: 1,
  files: [],
});

export const passedContract = (changedAt: number): Contract => ({
  status: auditStatus.passed,
  changedAt,
  rejections: [],
  kind: 1,
  files: [
    { name: '合作协议.pdf', imgType: fileType.pdf, imgUrl: `/img/files/${notesFile.id}` },
    { name: '预售许可证', imgType: fileType.permit, imgUrl: picture('permit', 1, 1) },
  ],
});
