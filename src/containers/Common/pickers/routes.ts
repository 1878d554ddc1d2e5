import type { ListPickerParams, PickerParams } from '../../../navigation/params/pickers';
import { type Screen, screen } from '../../../navigation/screen';

/** These differ in words alone: see `listPickers`. */
const listPicker = (name: keyof ListPickerParams) =>
  screen(async () => ({ default: (await import('./listPickers')).listPickerScreen(name) }));

export const pickerRoutes: Record<keyof PickerParams, Screen> = {
  DicSelectModal: listPicker('DicSelectModal'),
  DirDicSelectModal: screen(() => import('./DirDicSelectModal')),
  IdTypeSelectModal: listPicker('IdTypeSelectModal'),
  CodeSelectModal: listPicker('CodeSelectModal'),
  CountrySelectModal: listPicker('CountrySelectModal'),
  ProvinceSelectModal: listPicker('ProvinceSelectModal'),
  CitySelectModal: listPicker('CitySelectModal'),
  CountySelectModal: listPicker('CountySelectModal'),
  RegionSelectModal: screen(() => import('./RegionSelectModal')),
  OrgSelectModal: screen(() => import('./OrgSelectModal')),
  GradeSelectModal: listPicker('GradeSelectModal'),
  JobSelectModal: listPicker('JobSelectModal'),
  LocSelectModal: listPicker('LocSelectModal'),
  PosSelectModal: listPicker('PosSelectModal'),
  EmployeeSelectModal: screen(() => import('./EmployeeSelectModal')),
  EmployeeSingleSelectModal: screen(() => import('./EmployeeSingleSelectModal')),
  UserSelectModal: listPicker('UserSelectModal'),
  UserRoleSelectModal: listPicker('UserRoleSelectModal'),
  CodeRatingModelRateModal: listPicker('CodeRatingModelRateModal'),
  SchoolSelectModal: screen(() => import('./SchoolSelectModal')),
  MajorSelectModal: screen(() => import('./MajorSelectModal')),
  TimeTypeSelectModal: listPicker('TimeTypeSelectModal'),
  TypeSelectModal: listPicker('TypeSelectModal'),
  PayMonthListModal: listPicker('PayMonthListModal'),
  ExpenseTypeSelectModal: screen(() => import('./ExpenseTypeSelectModal')),
  FacilityTypeSelectModal: listPicker('FacilityTypeSelectModal'),
  CodeTmAskReasonSelectModal: listPicker('CodeTmAskReasonSelectModal'),
};
