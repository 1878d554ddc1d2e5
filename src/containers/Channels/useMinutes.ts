import { useEffect, useState } from 'react';

/** Draws a screen anew each minute, since its times tell how long ago things were. */
export function useMinutes() {
  const [, setMinutes] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setMinutes((minutes) => minutes + 1), 60_000);
    return () => clearInterval(timer);
  }, []);
}
