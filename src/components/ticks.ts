/** Milliseconds to measure short times by: nobody turns them back, as they do a clock that was wrong. */
export const ticks = () => performance.now();
