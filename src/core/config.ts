import { localBackend } from '@/platform/localBackend';

/** The local backend, used for every host that the build doesn't set. */
const local = localBackend();

const hosts = {
  API: `${process.env.EXPO_PUBLIC_API_HOST || local}/fetch/zvnh`,
  API_B: process.env.EXPO_PUBLIC_GATEWAY_HOST || `${local}/gateway`,
  H5: process.env.EXPO_PUBLIC_H5_HOST || `${local}/h5`,
  IMG: process.env.EXPO_PUBLIC_IMG_HOST || `${local}/img`,
  BI: process.env.EXPO_PUBLIC_BI_HOST || `${local}/bi`,
  DD_ROBOT: `/robot/send?access_token=${process.env.EXPO_PUBLIC_ROBOT_TOKEN ?? ''}`,
};

export const config = {
  APP_ENV: process.env.EXPO_PUBLIC_APP_ENV ?? 'test',
  getDomain: () => hosts,
  getCommonDomain: () => hosts.API_B,
  /** The host that posts error reports to the maintainers' chat. */
  ROBOT_HOST: process.env.EXPO_PUBLIC_ROBOT_HOST || local,
  CONSUMER_HOST: process.env.EXPO_PUBLIC_CONSUMER_HOST || `${local}/h5`,
  URL_TYPE_COMMON: 1,
  HTTP_STATE_MSG: { 404: '路径不存在' } as Record<number, string>,
  API_RESOURCE: '/appapi',
  API_SYSTEM: '/system',
  IMAGE_XSMALL: '?x-oss-process=style/axsmall',
  IMAGE_SMALL: '?x-oss-process=style/asmall',
  IMAGE_COMMON: '?x-oss-process=style/acommon',
  IMAGE_LARGE: '?x-oss-process=style/alarge',
  IMAGE_S_WATERMARK: '?x-oss-process=style/w_s_sy',
  IMAGE_M_WATERMARK: '?x-oss-process=style/w_m_sy',
  IMAGE_L_WATERMARK: '?x-oss-process=style/w_l_sy',
  MapKey: {
    ios: process.env.EXPO_PUBLIC_MAP_KEY_IOS ?? '',
    android: process.env.EXPO_PUBLIC_MAP_KEY_ANDROID ?? '',
  },
  /** The URL template of the map tiles, with {x}, {y} and {z}. Without it, maps have a plain background. */
  MAP_TILES: process.env.EXPO_PUBLIC_MAP_TILES ?? '',
  LOGIN_KEY: process.env.EXPO_PUBLIC_LOGIN_KEY ?? '',
  SIGN_KEY: { PRIVATEKEY: process.env.EXPO_PUBLIC_SIGN_PRIVATE_KEY ?? '' },
  /** Ten digits. If empty, `SERVICE_FALLBACK_PHONE` is dialled. */
  SERVICE_HOTLINE: process.env.EXPO_PUBLIC_SERVICE_HOTLINE ?? '',
  SERVICE_FALLBACK_PHONE: process.env.EXPO_PUBLIC_SERVICE_FALLBACK_PHONE ?? '',
  /** The address of the support team's QR picture. Without it the built-in one is shown. */
  SERVICE_QR_CODE: process.env.EXPO_PUBLIC_SERVICE_QR_CODE ?? '',
  WECHAT_APP_ID: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? '',
  WECHAT_UNIVERSAL_LINK: process.env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK ?? '',
  /** The account of the mini-program in which customers see shared estates. */
  WECHAT_MINI_PROGRAM: process.env.EXPO_PUBLIC_WECHAT_MINI_PROGRAM ?? '',
  /** The web page that customers see where the mini-program isn't available. */
  DOWNLOAD_PAGE: process.env.EXPO_PUBLIC_DOWNLOAD_PAGE || `${local}/h5/share`,
  PRIVACY_PAGE: process.env.EXPO_PUBLIC_PRIVACY_PAGE || `${local}/h5/privacy`,
  /** Shown on the share card of an estate without a picture. */
  SHARE_THUMBNAIL: process.env.EXPO_PUBLIC_SHARE_THUMBNAIL || `${local}/img/pictures/tile/1.svg`,
};
