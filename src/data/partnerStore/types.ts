import type { CompanyAuditStatus, PartnerSpecialist } from '@/data/company/types';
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
  /** The name of the point that was chosen on the map. */
  locationAddress: string;
}

/** What the second step of the store's form asks for. What makes sense only as a whole is one value. */
export interface StorePlace {
  name: string;
  region: RegionChoice;
  address: string;
}

/** What its last step asks for: addresses of photos. */
export interface StorePhotos {
  idCardImg: string | undefined;
  businessLicense: string | undefined;
  doorHeadImgs: string[] | undefined;
  addressImgs: string[] | undefined;
  groupPhotoImgs: string[] | undefined;
}

/** What all steps of the store's form have filled in. */
export interface StoreForm extends StorePlace, StorePhotos {
  /** Only of a store that is there already, as is the specialist who looks after it. */
  id: string | null;
  outMangerId: string;
  position: StorePosition | undefined;
}

type StoredForm = Partial<Omit<StorePlace, 'region'> & StorePosition & StorePhotos>;

export interface StoreDetail extends StoredForm, RegionChoice, PartnerSpecialist {
  id?: string;
  status?: CompanyAuditStatus;
  /** Why it was rejected last. */
  reason?: string | null;
  companyId?: string;
  companyName?: string;
  companyLegalPersonName?: string;
  companyAddress?: string;
  /** The picture of the code with which people join an approved store. */
  qrUrl?: string | null;
}
