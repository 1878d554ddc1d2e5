import { heldRecordScreens, heldScreens } from '../Held/heldScreens';
import * as childEducations from './childEducation';
import * as continuing from './continuingEducation';
import * as leases from './houseLease';
import * as houses from './housePurchase';
import * as relatives from './relatives';
import * as shares from './supportShare';

export const childEducation = heldScreens(childEducations.childEducation);
export const houseLease = heldScreens(leases.houseLease);
export const diplomaEducation = heldScreens(continuing.diplomaEducation);
export const qualiEducation = heldScreens(continuing.qualiEducation);
export const children = heldScreens(relatives.children);
export const elders = heldScreens(relatives.elders);
export const supporters = heldScreens(relatives.supporters);
export const spouse = heldRecordScreens(relatives.spouse);
export const housePurchase = heldRecordScreens(houses.housePurchase);
export const supportShare = heldRecordScreens(shares.supportShare);
