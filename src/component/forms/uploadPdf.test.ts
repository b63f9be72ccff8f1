/*
 * Runs the upload with photo access reported as blocked and a picker that returns nothing, and
 * checks that the picker still opens.
 */
import { pickPdf } from '@/platform/documents';
import { permissionService } from '@/platform/permissions';
import { uploadPdf } from './uploadPdf';

jest.mock('@/platform/documents', () => ({ pickPdf: jest.fn(async () => undefined) }));

test('choosing a PDF needs no access to photos', async () => {
  jest.spyOn(permissionService, 'check').mockResolvedValue(['blocked']);
  await uploadPdf(jest.fn(), jest.fn());
  expect(pickPdf).toHaveBeenCalled();
});
