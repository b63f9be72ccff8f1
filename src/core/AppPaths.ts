/** The part of `ApiPaths` that loads at the app's start. */
export const AppPaths = {
  // App-level and shared requests
  GET_APP_CITY: '/app/city/getAppCity',
  MAP_SEARCH_KEY_WORDS: '/map/getMapKeyWordsSearch',
  SUBMIT_BURIED_POINT: '/app/event/push',
  GET_ZVHM_REPORT_PUSH: '/push/register/user/info/getSoundFiles/201',
  CHECK_UPDATE: '/login/forcedUpdate',
  GET_SKIN_RESOURCE: '/app/skinResource',
  GET_AUTHORITY: '/login/authority',
  GET_APP_CITYLIST: '/app/city/getAppCityList',
  GET_REGION_CITY_AREA_LIST: '/city-region/city/all',
  GET_REGION_GROUP_CITYLIST: '/city-region/group/city',
  GET_REGION_CITYLIST: '/city-region/city',
  // Account and certification
  GET_USER_CITY: '/login/getUserCity',
  POST_CANCEL_ACCOUNT_INFO: '/login/account/cancel/info',
  POST_CANCEL_ACCOUNT: '/login/account/cancel',
  POST_CERTIFIED_STORE: '/management/certifiedStore',
  POST_STORE_DETAIL: '/management/getStoreDetail',
  POST_PERSON_CERTIFIED: '/login/saveCertification',
  POST_PERSON_CERTIFIED_UPDATE: '/login/updateCertification',
  POST_GET_CERTIFIED_DETAIL: '/login/getCertificationDetail',
};
