import { Accuracy, type LocationObject, watchPositionAsync } from 'expo-location';

/** An iPhone first tells where it was last, however long ago. */
const OLDEST_MS = 10_000;
const PATIENCE_MS = 20_000;

export const findPosition = () =>
  new Promise<LocationObject>((resolve, reject) => {
    const isNew = ({ timestamp }: LocationObject) => Date.now() - timestamp < OLDEST_MS;
    const watching = watchPositionAsync(
      { accuracy: Accuracy.High },
      (found) => isNew(found) && end(found),
      fail,
    );
    const timer = setTimeout(fail, PATIENCE_MS);
    watching.catch(fail);

    function end(found: LocationObject) {
      stop();
      resolve(found);
    }
    function fail(reason?: unknown) {
      stop();
      reject(reason);
    }
    function stop() {
      clearTimeout(timer);
      watching.then(({ remove }) => remove()).catch(() => {});
    }
  });
