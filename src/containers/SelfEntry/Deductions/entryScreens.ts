import { heldRecordScreens, heldScreens } from '../Held/heldScreens';
import * as childEducations from './Education/childEducation';
import * as continuing from './Education/continuingEducation';
import * as shares from './Elderly/supportShare';
import * as relatives from './Family/relatives';
import * as leases from './Housing/houseLease';
import * as houses from './Housing/housePurchase';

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
