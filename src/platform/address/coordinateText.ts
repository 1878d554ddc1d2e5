/** Stands for an address where none can be had. */
export const coordinateText = (latitude: number, longitude: number) =>
  `纬度 ${latitude.toFixed(5)}，经度 ${longitude.toFixed(5)}`;
