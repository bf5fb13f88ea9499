export default {
  note: 'The global banking system is imperfect, and some banks lack the direct relationships that support international wire transfers. In that case, intermediary banks pass your wire on and may deduct their own fees before it reaches us. We have no control over these fees, so your deposit might arrive a little smaller than the amount you sent.',
};
