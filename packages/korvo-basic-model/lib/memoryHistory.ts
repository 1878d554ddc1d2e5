/** A navigation history that lives in memory: entries with a current index. */
export interface MemoryHistory {
  entries: string[];
  index: number;
  push(location: string): void;
  replace(location: string): void;
}

export const memoryHistory = (first: string): MemoryHistory => ({
  entries: [first],
  index: 0,
  push(location) {
    this.entries.splice(++this.index, Number.POSITIVE_INFINITY, location);
  },
  replace(location) {
    this.entries[this.index] = location;
  },
});
