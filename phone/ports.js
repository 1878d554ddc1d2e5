/** Of the practice service that the phone's journeys have for themselves. */
const shift = Number(process.env.PORT_SHIFT ?? 0);
module.exports = { PRACTICE: 4251 + shift, CHAT: 4252 + shift };
