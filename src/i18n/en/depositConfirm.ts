export default {
  note: 'The global banking system is imperfect, and some banks lack the direct relationships that support international wire transfers.',
};
