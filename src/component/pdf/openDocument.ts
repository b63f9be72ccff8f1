import './oldWebViews';
import 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { fetchFile } from '@/platform/fetchFile';
import { CharacterMaps } from './characterMaps';

export async function openDocument(url: string, signal: AbortSignal, onProgress: (part: number) => void) {
  const { bytes } = await fetchFile({ url, signal }, onProgress);
  return getDocument({ data: bytes, CMapReaderFactory: CharacterMaps, isEvalSupported: false }).promise;
}
