/**
 * Names the emoji groups, with a text for a search that finds nothing and a lower-case fallback,
 * 'an emoji', that fits inside a sentence.
 */
export default {
  recent: 'Recently used',
  smileys: 'Smileys',
  people: 'People',
  nature: 'Animals and nature',
  food: 'Food and drink',
  travel: 'Travel and places',
  activities: 'Activities',
  objects: 'Objects',
  symbols: 'Symbols',
  flags: 'Flags',
  none: 'No emoji is called that',
  unknown: 'an emoji',
};
