/**
 * Holds the title of an error screen and the label for sending a report.
 */
export default {
  title: "Opps, there's been an error",
  send: 'Send Report',
};
