/** The rows of "dic_service_grade" that each means of travel has, and a hotel. */
export const GRADES = {
  train: ['10', '11', '12', '13', '14', '15', '17', '18'],
  plane: ['31', '32', '33'],
  ship: ['51', '52', '53'],
  hotel: ['70', '71', '72', '73', '74', '75'],
};
