import { useEffect, useState } from 'react';

/** Draws anew each minute what tells how long ago things were. Gives another number then. */
export function useMinutes() {
  const [minutes, setMinutes] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setMinutes((minutes) => minutes + 1), 60_000);
    return () => clearInterval(timer);
  }, []);
  return minutes;
}
