import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { showAlert } from '../../../components/showAlert';
import { APP_NAME } from '../../../config/settings';
import { locate } from '../../../platform/location';
import {
  FALSE_STATION,
  LOCATED,
  NOT_ALLOWED,
  type Place,
  SWITCHED_OFF,
} from '../../../platform/location/types';
import { requestPosition } from '../../../platform/permissions';
import type { Refusal } from '../../../platform/permissions/types';
import { currentBssid } from '../../../platform/wifi';

const POLL_MS = 5_000;

/** Why no position can be had. */
interface Loss {
  /** Says what the person can do about it. */
  alert?: Refusal;
}

/** After a while away: what an alert has told stays until the person tries again, anything else may be over. */
const stillLost = (loss?: Loss) => (loss?.alert ? loss : undefined);

const ALERTS: Record<string, Refusal> = {
  [FALSE_STATION]: ['定位时的基站信息错误', '请检查是否安装SIM卡，设备很有可能连入了伪基站网络'],
  [NOT_ALLOWED]: ['缺少定位权限', `请在设备的设置中开启${APP_NAME}的定位权限`],
  [SWITCHED_OFF]: ['定位服务没有开启', '请在设备的设置中打开定位服务'],
};

/** Where the device is, and in which network. */
export async function lookAround() {
  const [{ errorCode, ...place }, bssid] = await Promise.all([locate(), currentBssid()]);
  return { errorCode, found: errorCode === LOCATED ? { place, bssid } : undefined };
}

/** Follows the device while the screen is seen, until a position can't be had. */
export function useOwnPlace() {
  const [found, setFound] = useState<{ place: Place; bssid: string | null }>();
  const [loss, setLoss] = useState<Loss>();
  const isFocused = useIsFocused();
  const isLost = loss !== undefined;

  useEffect(() => {
    if (!isFocused) return setLoss(stillLost);
    if (isLost) return;
    let isOver = false;
    async function follow() {
      const refusal = await requestPosition();
      if (isOver) return;
      if (refusal) return setLoss({ alert: refusal });
      while (!isOver) {
        const { errorCode, found } = await lookAround();
        if (isOver) return;
        if (!found) return setLoss({ alert: ALERTS[errorCode] });
        setFound(found);
        await new Promise((resolve) => setTimeout(resolve, POLL_MS));
      }
    }
    void follow();
    return () => {
      isOver = true;
    };
  }, [isFocused, isLost]);

  // The alert goes with the screen.
  useEffect(() => {
    if (!loss?.alert) return;
    const close = showAlert(...loss.alert);
    return () => void close();
  }, [loss]);

  /** Forgets the position, and a failure to find one: a phone that was put away finds none. */
  const forget = useCallback(() => {
    setFound(undefined);
    setLoss(stillLost);
  }, []);
  return { ...found, isLost, locateAgain: () => setLoss(undefined), forget };
}
