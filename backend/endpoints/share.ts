/*
 * Prepares estate shares, records them and lists posters. The first route stores an access entry
 * that ties a short id to the user and the estate. The app sends that id back in `scene`, and the
 * second route puts it into the link behind the QR code.
 */
import { randomUUID } from 'node:crypto';
import { type EndpointTable, paginate } from '../endpoint.ts';
import { roundCode } from '../pictures/qrCode.ts';
import { isAdvertised, posterCard } from '../posterResponses.ts';
import { dateTime } from '../time.ts';

/** Sharing estates, and posters to share. */
export const shareEndpoints: EndpointTable = {
  /** Returns null if the estate can't be shared. */
  'POST /house/share/pre': ({ records, account, body }) => {
    if (!records.estates.some(({ id, isShown }) => id === body.houseId && isShown)) return null;
    // Short, so that the poster's QR code has few, large squares.
    const id = randomUUID().slice(0, 8);
    records.shareAccesses.push({ id, userId: account.userId, estateId: body.houseId, type: body.type });
    return id;
  },
  'POST /house/share/qr': ({ records, body, origin }) => {
    const id = randomUUID();
    // `scene` is read as a query string: `shareAccessInfoId=1a2b3c4d` puts `1a2b3c4d` into the
    // link.
    const bytes = Buffer.from(
      roundCode(
        `${origin}/h5/share?shareAccessInfoId=${new URLSearchParams(body.scene).get('shareAccessInfoId')}`,
      ),
    );
    // The picture is kept among the files, and the returned path ends in the same id.
    records.files.set(id, { id, type: 'image/svg+xml', bytes });
    return { qrCode: `/img/files/${id}` };
  },
  'POST /house/share/saveRecord': ({ records, account }) => {
    // Notes who shared and when, but not which estate.
    records.shares.push({ userId: account.userId, time: dateTime(Date.now()) });
  },
  'POST /operate/material/page': ({ records, body }) =>
    paginate(
      records.posterCategories
        .filter(({ cityCode }) => cityCode === body.cityCode)
        .map(({ id, name, posters }) => ({
          id,
          typeName: name,
          imgList: posters.filter(isAdvertised).map(posterCard),
        })),
      body,
    ),
};
