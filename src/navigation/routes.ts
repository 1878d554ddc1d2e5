import type { StackScreenProps } from '@react-navigation/stack';
import type { ChannelsParams } from './params/channels';
import type { CommonParams } from './params/common';
import type { DeductionParams } from './params/deductions';
import type { ExpenseParams } from './params/expense';
import type { GalleryParams } from './params/gallery';
import type { HrMgtParams } from './params/hrMgt';
import type { LoginParams } from './params/login';
import type { ModalParams } from './params/modals';
import type { MyParams } from './params/my';
import type { OrganisationParams } from './params/organisation';
import type { PayrollMgtParams } from './params/payrollMgt';
import type { PickerParams } from './params/pickers';
import type { RecordEditorParams } from './params/recordEditors';
import type { SelfEntryParams } from './params/selfEntry';
import type { TimeMgtParams } from './params/timeMgt';
import type { WorksParams } from './params/works';

/** Every route of the client and what it is opened with. */
export type Routes = LoginParams &
  CommonParams &
  ModalParams &
  PickerParams &
  ChannelsParams &
  WorksParams &
  ExpenseParams &
  MyParams &
  RecordEditorParams &
  SelfEntryParams &
  DeductionParams &
  HrMgtParams &
  OrganisationParams &
  TimeMgtParams &
  PayrollMgtParams &
  GalleryParams & {
    /** The tabs. */
    App: { screen: 'Works' | 'My' } | undefined;
  };

export type RouteName = keyof Routes;

export type ScreenProps<Name extends RouteName> = StackScreenProps<Routes, Name>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
