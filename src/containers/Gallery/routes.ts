import type { GalleryParams } from '../../navigation/params/gallery';
import { type Screen, screen } from '../../navigation/screen';

type Modal = 'HostSafeAreaExample';

/** Every control by example, for who builds screens. */
export const galleryRoutes: Record<Exclude<keyof GalleryParams, Modal>, Screen> = {
  Demo: screen(() => require('./Demo'), '示例'),
  FontExample: screen(() => require('./controls/FontExample')),

  HelloWorldExample: screen(() => require('./platform/HelloWorldExample'), 'HelloWorldExample'),
  FlexboxExample: screen(() => require('./platform/FlexboxExample'), 'FlexboxExample'),
  HostListExample: screen(() => require('./platform/HostListExample')),
  HostTouchFeedbackExample: screen(() => require('./platform/HostTouchFeedbackExample')),
  HostTextInputExample: screen(() => require('./platform/HostTextInputExample')),
  HostButtonExample: screen(() => require('./platform/HostButtonExample')),
  HostModalExample: screen(() => require('./platform/HostModalExample')),
  HostPhotoAlbumExample: screen(() => require('./platform/HostPhotoAlbumExample')),
  HostImagePickerExample: screen(() => require('./platform/HostImagePickerExample')),
  HostImageExample: screen(() => require('./platform/HostImageExample')),
  LightboxExample: screen(() => require('./platform/LightboxExample'), 'Lightbox 灯箱'),
  ZoomImageViewerExample: screen(() => require('./platform/ZoomImageViewerExample')),

  KitListExample: screen(() => require('./kit/KitListExample'), 'Ant Design List 列表'),
  KitCheckBoxExample: screen(() => require('./kit/KitCheckBoxExample')),
  KitTabsExample: screen(() => require('./kit/KitTabsExample')),
  KitGridExample: screen(() => require('./kit/KitGridExample')),
  KitModalExample: screen(() => require('./kit/KitModalExample')),
  KitImagePickerExample: screen(() => require('./kit/KitImagePickerExample')),
  KitToastExample: screen(() => require('./kit/KitToastExample'), 'KitToastExample'),

  ImagePickerExample: screen(() => require('./controls/ImagePickerExample'), 'ImagePickerExample'),
  FilePreviewerExample: screen(() => require('./controls/FilePreviewerExample'), 'FilePreviewerExample'),
  EmptyExample: screen(() => require('./controls/EmptyExample'), 'EmptyExample'),
  BottomTabsExample: screen(() => require('./controls/BottomTabsExample'), 'BottomTabs Example'),
  TopTabsExample: screen(() => require('./controls/TopTabsExample'), 'TopTabs Example'),
  KeyboardShiftExample: screen(() => require('./controls/KeyboardShiftExample'), 'KeyboardShiftExample'),
  IconExample: screen(() => require('./controls/IconExample'), 'IconExample'),
  LoadingExample: screen(() => require('./controls/LoadingExample'), 'LoadingExample'),
  SortControlExample: screen(() => require('./controls/SortControlExample'), 'SortControlExample'),
  FilterControlExample: screen(() => require('./controls/FilterControlExample'), 'FilterControlExample'),
  DicSelectExample: screen(() => require('./controls/DicSelectExample'), 'DicSelectExample'),
  CodeSelectExample: screen(() => require('./controls/CodeSelectExample'), 'CodeSelectExample'),
  DetailExample: screen(() => require('./controls/DetailExample'), 'DetailExample'),
  FormExample: screen(() => require('./controls/FormExample'), 'FormExample'),
  FormValidatorExample: screen(() => require('./controls/FormValidatorExample'), 'FormValidatorExample'),
  FileUploadExample: screen(() => require('./controls/FileUploadExample'), 'FileUploadExample'),
  EmployeeGridExample: screen(() => require('./controls/EmployeeGridExample'), 'EmployeeGridExample'),
  ScheduleLinesExample: screen(() => require('./controls/ScheduleLinesExample'), 'ScheduleLinesExample'),

  SwipeListExamples: screen(() => require('./platform/SwipeListExamples')),
  AmpExamples: screen(() => require('./controls/AmpExamples'), '地图控件'),
  CalendarsExamples: screen(() => require('./controls/CalendarsExamples'), '日历控件'),
};

export const galleryModals: Record<Modal, Screen> = {
  HostSafeAreaExample: screen(() => require('./platform/HostSafeAreaExample')),
};
