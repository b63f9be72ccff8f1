/*
 * Creates sample corrections and their numbers. `createCorrections` derives the fields from the
 * position in the list, where 0 is the newest, so the same estates and agents give the same
 * corrections apart from the times and the dates in their numbers.
 */
import type { Account } from '../accounts.ts';
import { picture } from '../pictures.ts';
import { dateTime, day } from '../time.ts';
import type { Estate } from './estates.ts';

export interface Attachment {
  /** Always 1, for a picture. */
  fileType: number;
  fileUrl: string;
}

export interface CorrectionOption {
  correctType: number;
  correctTypeName: string;
  correctContent: string;
  correctAttachmentList: Attachment[];
}

/** Errors that a user found in an estate's data. */
export interface Correction {
  id: string;
  number: string;
  estate: Estate;
  author: Account;
  /** 1: reported in this app, 2: in the app ZV管家. */
  channel: number;
  createdAt: string;
  options: CorrectionOption[];
  result: { text: string; attachments: Attachment[]; time: string } | null;
}

/**
 * The date without dashes, then the count with at least four digits: a count of 26 ends the number
 * in 0026.
 */
export const correctionNumber = (time: number, count: number) =>
  `JC${day(time).replaceAll('-', '')}${String(count).padStart(4, '0')}`;

const reports: [type: number, name: string, content: string, photos: number][] = [
  [1, '楼盘基础信息', '开盘时间已推迟到下个月。', 0],
  [2, '佣金政策', '佣金比例与案场公示不一致。', 1],
  [4, '户型介绍', 'B户型面积应为98平方米。', 2],
  [8, '周边配套', '地铁站名称有误。', 0],
  [11, '角色信息', '案场联系人已更换。', 5],
];

/** Newest first. The first agent has made so many that their list has a second page. */
export function createCorrections(estates: Estate[], agents: Account[], now: number): Correction[] {
  // Position 0 gets the highest count, 26, so ids and numbers grow with time although the list
  // runs from newest to oldest.
  return Array.from({ length: 26 }, (_, index) => {
    // The newest is 2 hours old, and each further one is 11 hours older. A result comes an hour
    // and a half after its correction, so it's in the past, too.
    const time = now - (index * 11 + 2) * 3_600_000;
    // Needs at least 48 estates. As 5 and 48 have no common factor, the 26 corrections are about
    // different estates.
    const estate = estates[(index * 5) % 48] as Estate;
    return {
      id: `correction-${26 - index}`,
      number: correctionNumber(time, 26 - index),
      estate,
      author: agents[index % 2 === 0 ? 0 : index % agents.length] as Account,
      channel: index % 5 === 4 ? 2 : 1,
      createdAt: dateTime(time),
      options: [reports[index % 5], ...(index % 3 === 0 ? [reports[(index + 1) % 5]] : [])]
        .filter((report) => report !== undefined)
        .map(([correctType, correctTypeName, correctContent, photos]) => ({
          correctType,
          correctTypeName,
          correctContent,
          correctAttachmentList: Array.from({ length: photos }, (_, view) => ({
            fileType: 1,
            fileUrl: picture('garden', estate.look, view + 1),
          })),
        })),
      result:
        index % 3 === 2
          ? { text: '已核实并更新，感谢反馈。', attachments: [], time: dateTime(time + 5_400_000) }
          : null,
    };
  });
}
