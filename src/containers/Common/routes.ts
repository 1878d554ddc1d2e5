import { type Screen, screen } from '../../navigation/screen';
import { pickerRoutes } from './pickers/routes';

/** Screens that any other may open. */
export const commonRoutes: Record<string, Screen> = {
  UseOnPC: screen(() => import('./UseOnPC')),
  TextEdit: screen(() => import('./TextEdit')),
  QRScan: screen(() => import('./QRScan')),
  LoginQR: screen(() => import('./LoginQR'), '确认登录'),
  IdnoEdit: screen(() => import('./IdnoEdit'), '身份证号'),
  MobileEdit: screen(() => import('./MobileEdit'), '手机号'),
  WebViewer: screen(() => import('./WebViewer')),
};

/** Pickers and viewers: they slide up over everything and draw their own header. */
export const modalRoutes: Record<string, Screen> = {
  ...pickerRoutes,
  ImageViewerModal: screen(() => import('./ImageViewerModal')),
  FileDownloadModal: screen(() => import('./FileDownloadModal')),
  FileDownloadCacheModal: screen(() => import('./FileDownloadCacheModal')),
  AndroidUpdateModal: screen(() => import('./AndroidUpdateModal')),
};
