import type { CompanyAuditStatus, PartnerSpecialist } from '@/state/company/types';
import type { RegionChoice } from '@/utils/regionChoice';

export interface ChannelSpecialistItem {
  id: string;
  name: string;
  phone: string;
  systemNum: string;
}

/** What the store's form asks for. */
export interface StoreForm extends RegionChoice {
  /** Only of a store that is there already, as is the specialist who looks after it. */
  id?: string;
  outMangerId?: string;
  name?: string;
  address?: string;
  longitude?: string;
  latitude?: string;
  /** The name of the point that was chosen on the map. */
  locationAddress?: string;
  /** Addresses of photos. */
  idCardImg?: string;
  businessLicense?: string;
  doorHeadImgs?: string[] | null;
  addressImgs?: string[] | null;
  groupPhotoImgs?: string[] | null;
}

export interface StoreDetail extends StoreForm, PartnerSpecialist {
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
