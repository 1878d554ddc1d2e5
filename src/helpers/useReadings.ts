import { useState } from 'react';

/** Prepares rows for being found by a text. */
export type Match = typeof import('./readingMatch').readingMatch;

const byPlainText: Match = (rows, nameOf) => (text) => {
  const typed = text.trim().toUpperCase();
  return rows.filter((row) => (nameOf(row) ?? '').toUpperCase().includes(typed));
};

let best = byPlainText;

/**
 * Finds rows by their names, and by how these are read once half a megabyte of dictionary has come: call what is given
 * second when the person is about to type. It is asked for again where it did not arrive.
 */
export function useReadings() {
  const [match, setMatch] = useState(() => best);
  async function load() {
    try {
      best = (await import('./readingMatch')).readingMatch;
    } catch (error) {
      console.log('[useReadings]', error);
    }
    setMatch(() => best);
  }
  return [match, load] as const;
}
