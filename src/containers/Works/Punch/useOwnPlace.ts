import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { showAlert } from '../../../components/showAlert';
import { APP_NAME } from '../../../config/settings';
import { mayUse } from '../../../helpers/mayUse';
import { locate } from '../../../platform/location';
import { FALSE_STATION, LOCATED, NOT_ALLOWED, type Place } from '../../../platform/location/types';
import { currentBssid } from '../../../platform/wifi';

const POLL_MS = 5_000;

const ALERTS: Record<string, [title: string, message: string]> = {
  [FALSE_STATION]: ['定位时的基站信息错误', '请检查是否安装SIM卡，设备很有可能连入了伪基站网络'],
  [NOT_ALLOWED]: ['缺少定位权限', `请在设备的设置中开启${APP_NAME}的定位权限`],
};

/** Follows the device while the screen is seen, until a position can't be had. */
export function useOwnPlace() {
  const [found, setFound] = useState<{ place: Place; bssid: string | null }>();
  const [isLost, setLost] = useState(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return setLost(false);
    if (isLost) return;
    let isOver = false;
    async function follow() {
      if (!(await mayUse('position'))) return setLost(true);
      while (!isOver) {
        const [{ errorCode, ...place }, bssid] = await Promise.all([locate(), currentBssid()]);
        if (isOver) return;
        if (errorCode !== LOCATED) {
          if (ALERTS[errorCode]) showAlert(...ALERTS[errorCode]);
          return setLost(true);
        }
        setFound({ place, bssid });
        await new Promise((resolve) => setTimeout(resolve, POLL_MS));
      }
    }
    void follow();
    return () => {
      isOver = true;
    };
  }, [isFocused, isLost]);

  const forget = useCallback(() => setFound(undefined), []);
  return { ...found, isLost, locateAgain: () => setLost(false), forget };
}
