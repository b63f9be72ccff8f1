/*
 * Posts the params unchanged and gives a page of gallery rows.
 */
import { post } from '@/core/api';
import type { PageResult } from '@/core/types';
import type { GalleryRow } from './ListRow';

export const requestRows = (params: object) => post<PageResult<GalleryRow>>('/gallery/rows', params);
