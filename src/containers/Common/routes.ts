import { screen } from '../../navigation/screen';
import { pickerRoutes } from './pickers/routes';

/** Screens that any other may open. */
export const commonRoutes = {
  UseOnPC: screen(() => require('./UseOnPC')),
  TextEdit: screen(() => require('./TextEdit')),
  QRScan: screen(() => require('./QRScan'), '扫一扫'),
  LoginQR: screen(() => require('./LoginQR'), '确认登录'),
  IdnoEdit: screen(() => require('./IdnoEdit'), '身份证号'),
  MobileEdit: screen(() => require('./MobileEdit'), '手机号'),
  WebViewer: screen(() => require('./WebViewer')),
};

/** Pickers and viewers: they slide up over everything and draw their own header. */
export const modalRoutes = {
  ...pickerRoutes,
  ImageViewerModal: screen(() => require('./ImageViewerModal')),
  FileDownloadModal: screen(() => require('./FileDownloadModal')),
  FileDownloadCacheModal: screen(() => require('./FileDownloadCacheModal')),
  AndroidUpdateModal: screen(() => require('./AndroidUpdateModal')),
};
