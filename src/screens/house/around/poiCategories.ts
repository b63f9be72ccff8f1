import { AppImages, type ImageSource } from '@/component/zvComponent/images';

/** The category that is shown first. */
export const TRAFFIC = '150000';

/** Icons of the places around an estate, by category code: `icon` in lists, `marker` on the map. */
export const PoiCategoryIcons: Record<string, { icon: ImageSource; marker: ImageSource } | undefined> = {
  [TRAFFIC]: { icon: AppImages.houseLocationTraffic, marker: AppImages.houseLocationTrafficWhite },
  '141200': { icon: AppImages.houseLocationSchool, marker: AppImages.houseLocationSchoolWhite },
  '090000': { icon: AppImages.houseLocationMedical, marker: AppImages.houseLocationMedicalWhite },
  '070000': { icon: AppImages.houseLocationLife, marker: AppImages.houseLocationLifeWhite },
  '080000': { icon: AppImages.houseLocationRelax, marker: AppImages.houseLocationRelaxWhite },
};
