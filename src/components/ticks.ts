/** Milliseconds to measure short times by. Unlike the clock's they never jump when somebody sets it. */
export const ticks = () => performance.now();
