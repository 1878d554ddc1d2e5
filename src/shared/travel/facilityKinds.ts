import * as Icons from '../../components/icons';
import { GRADES } from './serviceGrades';

interface FacilityKind {
  Icon: Icons.Icon;
  /** What its class of service is called, and the rows of "dic_service_grade" to choose from. */
  grade?: { title: string; ids: string[] };
}

const KINDS: Record<string, FacilityKind> = {
  1: {
    Icon: Icons.IconExpTrain,
    grade: { title: '座位等次', ids: GRADES.train },
  },
  3: { Icon: Icons.IconExpAirplane, grade: { title: '仓位', ids: GRADES.plane } },
  5: { Icon: Icons.IconExpOdometer },
  7: { Icon: Icons.IconExpShip, grade: { title: '仓位', ids: GRADES.ship } },
  9: {
    Icon: Icons.IconExpAccommodation,
    grade: { title: '星级', ids: GRADES.hotel },
  },
};

/** The means of travel, and the stay in a hotel, by their ids in "dic_facility_type". The service may know more. */
export const facilityKind = (id: unknown): FacilityKind | undefined => KINDS[String(id)];

export const facilityIcon = (id: unknown) => facilityKind(id)?.Icon ?? Icons.IconExpOther;
