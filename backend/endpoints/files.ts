import { randomUUID } from 'node:crypto';
import { ApiError, type Call, type EndpointTable } from '../endpoint.ts';
import { reportAging } from '../reportAging.ts';

/** Stores the `file` part of a multipart form. */
function store({ records, body, origin }: Call) {
  const file = body instanceof FormData ? (body.get('file') as File | null) : null;
  if (!file) throw new ApiError('上传文件失败');
  const id = randomUUID();
  const path = `${origin}/img/files/${id}`;
  return file.arrayBuffer().then((bytes) => {
    records.files.set(id, { id, type: file.type, bytes: Buffer.from(bytes) });
    return { id, path, httpPath: path };
  });
}

/** Uploads, and the export of a spreadsheet. `server.ts` serves the uploaded files. */
export const fileEndpoints: EndpointTable = {
  'POST /system/static/upload/*': store,
  'POST /system/static/protocol/upload': store,
  'POST /resource/workflow/report/aging/export/app': reportAging.file,
};
