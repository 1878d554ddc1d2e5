/** An employee who has a user account. */
export interface CompanyUser {
  id: string;
  fullName: string;
}

export interface WorkLocation {
  id: string;
  name: string;
  address?: string;
  timeInsert?: string;
  /** Set while the location is out of use. */
  timeSealed?: string;
}

export interface LocationWifi {
  id?: string;
  wifiName: string;
  /** The access point's BSSID. */
  bbsid: string;
}
