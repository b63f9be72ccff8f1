/*
 * Turns the validity flag into a text and a colour; a missing flag counts as invalid.
 */
import type { TagLook } from '@/component/records/Tag';

export const validityOf = ({ isValid }: { isValid?: boolean }): TagLook & { text: string; color: string } =>
  isValid ? { text: '有效', color: '#3CB298' } : { text: '无效', color: '#999999' };
