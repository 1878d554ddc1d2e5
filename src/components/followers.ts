/** For what is kept outside React: who follows it is told of each change. */
export function followers() {
  const all = new Set<() => void>();
  return {
    /** Gives what ends it. */
    follow(tell: () => void) {
      all.add(tell);
      return () => void all.delete(tell);
    },
    tellAll() {
      for (const tell of all) tell();
    },
  };
}
