/**
 * Builds the fixed list of available cities. The helper below fills in the fields that follow from
 * the code or are the same for each city, so an entry needs only its name, code, pinyin and
 * coordinates.
 */
export interface City {
  id: string;
  name: string;
  cityCode: string;
  areaCode: string;
  pinyin: string;
  gcjLatitude: string;
  gcjLongitude: string;
}

/**
 * The id follows from the code, so '320400' gives 'city-320400'; only '320500' has a fixed id.
 * Latitude comes before longitude, both as strings.
 */
const city = (name: string, cityCode: string, pinyin: string, latitude: string, longitude: string): City => ({
  id: cityCode === '320500' ? '1b92e5ca-e29b-4454-8726-55c73c696eb2' : `city-${cityCode}`,
  name,
  cityCode,
  areaCode: '',
  pinyin,
  gcjLatitude: latitude,
  gcjLongitude: longitude,
});

/** Cities where the app is available. */
export const cities = [
  city('常州市', '320400', 'changzhou', '31.811226', '119.974061'),
  city('杭州市', '330100', 'hangzhou', '30.274084', '120.155070'),
  city('合肥市', '340100', 'hefei', '31.820591', '117.227219'),
  city('嘉兴市', '330400', 'jiaxing', '30.746129', '120.755486'),
  city('昆山市', '320583', 'kunshan', '31.384533', '120.980740'),
  city('南京市', '320100', 'nanjing', '32.060255', '118.796877'),
  city('南通市', '320600', 'nantong', '31.980171', '120.894291'),
  city('上海市', '310000', 'shanghai', '31.230416', '121.473701'),
  city('苏州市', '320500', 'suzhou', '31.299758', '120.585294'),
  city('无锡市', '320200', 'wuxi', '31.491170', '120.311910'),
  city('扬州市', '321000', 'yangzhou', '32.394210', '119.412966'),
];
