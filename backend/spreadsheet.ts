// Writes an .xls workbook with one sheet: binary records in a compound file container.

const bytes = (...values: number[]) => Buffer.from(values);

const numbers = (...values: number[]) => {
  const buffer = Buffer.alloc(values.length * 2);
  for (const [index, value] of values.entries()) buffer.writeUInt16LE(value, index * 2);
  return buffer;
};

const long = (value: number) => {
  const buffer = Buffer.alloc(4);
  buffer.writeUInt32LE(value);
  return buffer;
};

/**
 * The length field counts the content alone, not the four bytes of type and length. It has 16
 * bits, so content over 65535 bytes makes the write throw.
 */
const record = (type: number, ...parts: Buffer[]) => {
  const content = Buffer.concat(parts);
  return Buffer.concat([numbers(type, content.length), content]);
};

const WIDE = 1;
/**
 * The count is in UTF-16 units, not bytes: 'Arial' gives 5, the flag, then 10 bytes of text.
 */
const shortText = (text: string) => Buffer.concat([bytes(text.length, WIDE), Buffer.from(text, 'utf16le')]);
const longText = (text: string) =>
  Buffer.concat([numbers(text.length), bytes(WIDE), Buffer.from(text, 'utf16le')]);

const begin = (kind: number) => record(0x0809, numbers(0x0600, kind, 0x0dbb, 0x07cc), long(0x41), long(6));
const end = record(0x000a);

const font = (weight: number) =>
  record(0x0031, numbers(220, 0, 0x7fff, weight, 0), bytes(0, 0, 134, 0), shortText('Arial'));

const OWN_FONT = 0x08;

const format = (fontIndex: number, parent: number) =>
  record(
    0x00e0,
    numbers(fontIndex, 0, parent),
    bytes(0x20, 0, 0, fontIndex ? OWN_FONT : 0),
    long(0),
    long(0),
    numbers(0x20c0),
  );

const STYLE = 0xfff5;
const CELL = 0x0001;
/**
 * Cells refer to a format by its position among the format records. The 15 style formats take 0 to
 * 14, so the two cell formats are 15 and 16; adding or reordering formats means changing these
 * numbers.
 */
const PLAIN = 15;
const BOLD = 16;

const formats = [
  ...Array.from({ length: 4 }, () => font(400)),
  // The file format skips font number 4, so this one is 5.
  font(700),
  ...Array.from({ length: 15 }, () => format(0, STYLE)),
  format(0, CELL),
  format(5, CELL),
  record(0x0293, numbers(0x8000), bytes(0, 0xff)),
];

function workbook(title: string, rows: string[][]) {
  const window = record(0x003d, numbers(0, 0, 0x4000, 0x2000, 0x38, 0, 0, 1, 600));
  const head = Buffer.concat([begin(0x0005), record(0x0042, numbers(1200)), window, ...formats]);
  const sheetEntry = (start: number) => record(0x0085, long(start), bytes(0, 0), shortText(title));
  // The entry holds the offset of the sheet's own begin record, yet it comes before that record.
  // Its size doesn't depend on the offset, so measuring it with 0 gives the right sum.
  const start = head.length + sheetEntry(0).length + end.length;

  // At least one row is needed: with none this is -Infinity, which the 16-bit write of the column
  // count rejects.
  const columns = Math.max(...rows.map((row) => row.length));
  const widths = Array.from({ length: columns }, (_, column) => {
    // Rows may differ in length; a missing cell counts as empty text. A longest text of 10 bytes
    // gives (10 + 2) * 256 = 3072, and the cap of 60 keeps the product within 16 bits.
    const longest = Math.max(...rows.map((row) => Buffer.byteLength(row[column] ?? '', 'utf8')));
    return record(0x007d, numbers(column, column, Math.min(60, longest + 2) * 256, PLAIN, 0, 0));
  });
  const cells = rows.flatMap((row, index) =>
    row.map((text, column) =>
      record(0x0204, numbers(index, column, index === 0 ? BOLD : PLAIN), longText(text)),
    ),
  );
  return Buffer.concat([
    head,
    sheetEntry(start),
    end,
    begin(0x0010),
    ...widths,
    record(0x0200, long(0), long(rows.length), numbers(0, columns, 0)),
    ...cells,
    record(0x023e, numbers(0x06b6, 0, 0, 0x40, 0, 0, 0, 0, 0)),
    end,
  ]);
}

const SECTOR = 512;
const FREE = 0xffffffff;
const LAST = 0xfffffffe;
const TABLE = 0xfffffffd;
/** The file format stores smaller workbooks in another way, so they are padded to this size. */
const SHORTEST = 4096;

const padded = (content: Buffer, size: number, filling = 0) =>
  Buffer.concat([content, Buffer.alloc(Math.max(0, size - content.length), filling)]);

const inSectors = (content: Buffer) => Math.ceil(content.length / SECTOR);

function directoryEntry(name: string, kind: number, child: number, start: number, size: number) {
  // The length includes the closing null, so 'Workbook' gives 18 bytes. Each entry comes to 128
  // bytes, and four fill exactly one sector.
  const text = Buffer.from(`${name}\0`, 'utf16le');
  return Buffer.concat([
    padded(name ? text : Buffer.alloc(0), 64),
    numbers(name ? text.length : 0),
    bytes(kind, 1),
    long(FREE),
    long(FREE),
    long(child),
    Buffer.alloc(36),
    long(start),
    long(size),
    long(0),
  ]);
}

/** Wraps the workbook in a compound file, the container format of .xls files. */
function container(stream: Buffer) {
  const content = padded(stream, SHORTEST);
  const count = inSectors(content);
  const perTable = SECTOR / 4;
  let tables = 1;
  // The tables must also cover the directory sector and themselves. With 127 content sectors, one
  // table has 128 places for 129 sectors, so a second is added.
  while (tables * perTable < count + 1 + tables) tables += 1;
  // Each place holds the number of the following sector: three sectors give 1, 2, LAST.
  const chain = Array.from({ length: count }, (_, sector) => (sector === count - 1 ? LAST : sector + 1));
  const table = [...chain, LAST, ...Array.from({ length: tables }, () => TABLE)];
  const directory = [
    directoryEntry('Root Entry', 5, 1, LAST, 0),
    directoryEntry('Workbook', 2, FREE, 0, content.length),
    directoryEntry('', 0, FREE, 0, 0),
    directoryEntry('', 0, FREE, 0, 0),
  ];
  // Sector numbers start after the header, so content begins at sector 0, the directory is sector
  // `count` and the tables follow it.
  const header = Buffer.concat([
    Buffer.from('d0cf11e0a1b11ae1', 'hex'),
    Buffer.alloc(16),
    numbers(0x3e, 3, 0xfffe, 9, 6, 0, 0, 0),
    long(0),
    long(tables),
    long(count),
    long(0),
    long(SHORTEST),
    long(LAST),
    long(0),
    long(LAST),
    long(0),
    ...Array.from({ length: tables }, (_, index) => long(count + 1 + index)),
  ]);
  // This order must match the numbers in the header and table. Filling with 0xff makes unused
  // table places read as FREE.
  return Buffer.concat([
    padded(header, SECTOR, 0xff),
    padded(content, count * SECTOR),
    ...directory,
    padded(Buffer.concat(table.map(long)), tables * SECTOR, 0xff),
  ]);
}

/** The first row contains the column titles. */
export const spreadsheet = (title: string, rows: string[][]) => container(workbook(title, rows));
