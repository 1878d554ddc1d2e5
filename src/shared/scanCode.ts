import { showAlert } from '../components/showAlert';
import { QR_LOGIN_PREFIX } from '../config/settings';
import { mayUse } from '../helpers/mayUse';
import { navigation } from '../navigation/navigation';

/** Reads one code, if the camera may be used. */
export async function scanCode(onScan: (text: string) => void) {
  if (await mayUse('camera')) navigation.navigate('QRScan', { onScan });
}

/** Lets the desktop in whose code is scanned. */
export const scanDesktopLogin = () =>
  scanCode((text) => {
    const token = text.split(QR_LOGIN_PREFIX)[1];
    if (token) navigation.navigate('LoginQR', { token });
    else showAlert('无法识别的二维码');
  });
