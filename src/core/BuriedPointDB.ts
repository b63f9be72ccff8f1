/*
 * Stores page visits in an SQLite file per user. `initDB` must finish first, then `createTable`,
 * before rows can be written, read or deleted. Every statement gets its connection from `opened`,
 * which throws if there is none, and updates, reads and deletions share `runCustomSQL`.
 */
import type { SQLiteBindValue, SQLiteDatabase } from 'expo-sqlite';

export const BURIED_TABLE_NAME = 'buried_table_name_2';

/**
 * An existing table is left as it is, so a column added here doesn't reach phones that already
 * have the table.
 */
export const CREATE_BURIED_TABLE_SQL = `CREATE TABLE IF NOT EXISTS ${BURIED_TABLE_NAME} (id VARCHAR PRIMARY KEY,event Text,cityCode Text,createTime INTEGER,leaveTime INTEGER,eventType INTEGER,extraInfo Text,guid VARCHAR,lastScene Text,pageName Text,pageUrl Text,scene Text,selectCityCode Text,userId VARCHAR,userName Text)`;

/** One visit of a tracked page. */
export interface BuriedPointRow {
  id: string;
  event: string;
  cityCode: string;
  createTime: number;
  leaveTime: number;
  eventType: number;
  extraInfo: string;
  guid: string | null;
  lastScene: string;
  pageName: string;
  pageUrl: string;
  scene: string | null;
  selectCityCode: string;
  userId: string | null;
  userName: string | null;
}

type Table = typeof BURIED_TABLE_NAME;

let database: SQLiteDatabase | undefined;

function opened() {
  if (!database) throw new Error('the tracking database is not open');
  return database;
}

/** Keeps visits of tracked pages until they are uploaded. Call `initDB` first. */
export const BuriedPointDB = {
  async initDB(userId: string | number) {
    // Not imported at the app's start, because nothing is tracked before the privacy consent.
    const { openDatabaseAsync } = await import('expo-sqlite');
    // Replaces the connection used by all other methods, so later calls go to this user's file.
    database = await openDatabaseAsync(`ZVHMB_APP_${userId}.db`);
    return true;
  },

  async createTable(sql: string) {
    await opened().execAsync(sql);
    return true;
  },

  // A row with a known `id` replaces the stored one entirely.
  async insertDataToTable(table: Table, row: BuriedPointRow) {
    // `Object.keys` and `Object.values` have the same order, so each value meets its column. The
    // keys go into the SQL text and must be column names.
    const columns = Object.keys(row);
    const marks = columns.map(() => '?').join(',');
    await opened().runAsync(
      `INSERT OR REPLACE INTO ${table} (${columns.join(',')}) VALUES (${marks})`,
      Object.values(row) as SQLiteBindValue[],
    );
    return true;
  },

  // An empty `userName` becomes NULL in NULLIF, so COALESCE keeps the stored name.
  updateFromTable(table: Table, id: string, leaveTime: number, userName = '') {
    return BuriedPointDB.runCustomSQL(
      `UPDATE ${table} SET leaveTime = ?, userName = COALESCE(NULLIF(?, ''), userName) WHERE id = ?`,
      [leaveTime, userName, id],
    );
  },

  getInfoFromTable(table: Table) {
    return BuriedPointDB.runCustomSQL<BuriedPointRow>(`SELECT * FROM ${table} ORDER BY createTime ASC`);
  },

  /** Deletes only the given rows, as others may have been written during an upload. */
  async deleteRows(table: Table, ids: string[]) {
    // The ids are bound as one JSON text, such as '["a","b"]', so their number doesn't change the
    // statement. An empty list deletes nothing.
    await BuriedPointDB.runCustomSQL(`DELETE FROM ${table} WHERE id IN (SELECT value FROM json_each(?))`, [
      JSON.stringify(ids),
    ]);
  },

  async runCustomSQL<Row>(sql: string, values: SQLiteBindValue[] = []) {
    return opened().getAllAsync<Row>(sql, values);
  },
};
