import type { ListPickerParams, PickerParams } from '../../../navigation/params/pickers';
import { type Screen, screen } from '../../../navigation/screen';

/** These differ in words alone: see `listPickers`. */
const listPicker = (name: keyof ListPickerParams) =>
  screen(() => ({ default: require('./listPickerScreen').listPickerScreen(name) }));

export const pickerRoutes: Record<keyof PickerParams, Screen> = {
  DicSelectModal: listPicker('DicSelectModal'),
  DirDicSelectModal: screen(() => require('./DirDicSelectModal')),
  IdTypeSelectModal: listPicker('IdTypeSelectModal'),
  CodeSelectModal: listPicker('CodeSelectModal'),
  CountrySelectModal: listPicker('CountrySelectModal'),
  ProvinceSelectModal: listPicker('ProvinceSelectModal'),
  CitySelectModal: listPicker('CitySelectModal'),
  CountySelectModal: listPicker('CountySelectModal'),
  RegionSelectModal: screen(() => require('./RegionSelectModal')),
  OrgSelectModal: screen(() => require('./OrgSelectModal')),
  GradeSelectModal: listPicker('GradeSelectModal'),
  JobSelectModal: listPicker('JobSelectModal'),
  LocSelectModal: listPicker('LocSelectModal'),
  PosSelectModal: listPicker('PosSelectModal'),
  EmployeeSelectModal: screen(() => require('./EmployeeSelectModal')),
  EmployeeSingleSelectModal: screen(() => require('./EmployeeSingleSelectModal')),
  UserSelectModal: listPicker('UserSelectModal'),
  UserRoleSelectModal: listPicker('UserRoleSelectModal'),
  CodeRatingModelRateModal: listPicker('CodeRatingModelRateModal'),
  SchoolSelectModal: screen(() => require('./SchoolSelectModal')),
  MajorSelectModal: screen(() => require('./MajorSelectModal')),
  TimeTypeSelectModal: listPicker('TimeTypeSelectModal'),
  TypeSelectModal: listPicker('TypeSelectModal'),
  PayMonthListModal: listPicker('PayMonthListModal'),
  ExpenseTypeSelectModal: screen(() => require('./ExpenseTypeSelectModal')),
  FacilityTypeSelectModal: listPicker('FacilityTypeSelectModal'),
  CodeTmAskReasonSelectModal: listPicker('CodeTmAskReasonSelectModal'),
};
