/*
 * Posts the given parameters to the gallery's rows path and types the answer as a page of rows.
 */
import { httpRequest } from '@/core/httpRequest';
import type { PageResult } from '@/core/types';
import type { GalleryRow } from './ListRow';

export const requestRows = (params: object) =>
  httpRequest<PageResult<GalleryRow>>({ url: '/gallery/rows', method: 'POST', params });
