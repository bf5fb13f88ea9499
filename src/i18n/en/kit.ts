/** What pieces of the kit say by themselves, wherever they stand. */
export default {
  max: 'MAX',
  view_all: 'View all',
  view_less: 'View less',
  clear_all: 'Clear all',
  apply: 'Apply',
  popular_searches: 'Popular searches',
  search_results: 'Search results',
  days: 'Days',
  hours: 'Hours',
  minutes: 'Minutes',
  seconds: 'Seconds',
};
