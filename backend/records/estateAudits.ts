import { randomUUID } from 'node:crypto';
import { picture } from '../pictures.ts';
import { dateTime } from '../time.ts';
import { notesFile } from './notes.ts';

/** `none` is a contract that nobody has handed in, `toMaintain` a release whose facts are still missing. */
export const auditStatus = { none: 0, pending: 1, passed: 2, rejected: 3, toMaintain: 4 } as const;

export interface Rejection {
  id: string;
  auditTime: string;
  remark: string;
}

interface Audit<Status> {
  status: Status;
  /** The newest change comes first in lists. */
  changedAt: number;
  /** Newest first. */
  rejections: Rejection[];
}

export const fileType = { agreement: 1, permit: 2, entryLetter: 3, pdf: 4 } as const;

export interface ContractFile {
  name: string;
  imgType: number;
  imgUrl: string;
}

export interface Contract extends Audit<0 | 1 | 2 | 3> {
  /** 1 an agreement or an entry letter, 2 a collection that has to hold a permit too. */
  kind: 1 | 2;
  /** As it was handed in: 1 an agreement, 2 an entry letter, 3 a collection. */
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
