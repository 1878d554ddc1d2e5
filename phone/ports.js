/** Of the practice service that the phone's journeys have for themselves. */
const shift = Number(process.env.PORT_SHIFT ?? 0);
module.exports = { PRACTICE: 4291 + shift, CHAT: 4292 + shift };
