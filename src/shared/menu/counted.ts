/** The name of a list with the number of what is in it, once there is something. */
export const counted = (title: string, count: number) => (count > 0 ? `${title} (${count})` : title);
