declare module '*.bcmap' {
  const address: string;
  export default address;
}

declare module 'pdfjs-dist/legacy/build/pdf.worker.min.mjs';

declare module 'pdfjs-dist/legacy/build/pdf.mjs' {
  export * from 'pdfjs-dist';
}
