import type { CompanyAuditStatus, PartnerSpecialist } from '@/data/partner/company/types';
import type { RegionChoice } from '@/utils/regionChoice';

export interface ChannelSpecialistItem {
  id: string;
  name: string;
  phone: string;
  systemNum: string;
}

export interface StorePosition {
  longitude: string;
  latitude: string;
  /** The name of the point chosen on the map. */
  locationAddress: string;
}

/** The fields of the store form's second step, except the map position. */
export interface StorePlace {
  name: string;
  region: RegionChoice;
  address: string;
}

/** The fields of the store form's last step: URLs of photos. */
export interface StorePhotos {
  idCardImg: string | undefined;
  businessLicense: string | undefined;
  doorHeadImgs: string[] | undefined;
  addressImgs: string[] | undefined;
  groupPhotoImgs: string[] | undefined;
}

export interface StoreForm extends StorePlace, StorePhotos {
  /** Null for a new store. */
  id: string | null;
  /** The id of the store's specialist; empty if there is none. */
  outMangerId: string;
  position: StorePosition | undefined;
}

type StoredForm = Partial<Omit<StorePlace, 'region'> & StorePosition & StorePhotos>;

export interface StoreDetail extends StoredForm, RegionChoice, PartnerSpecialist {
  id?: string;
  status?: CompanyAuditStatus;
  /** The rejection reason; empty unless the store is rejected. */
  reason?: string | null;
  companyId?: string;
  companyName?: string;
  companyLegalPersonName?: string;
  companyAddress?: string;
  /** A picture of the QR code for joining the store. Only approved stores have one. */
  qrUrl?: string | null;
}
