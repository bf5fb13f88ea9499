/**
 * Supplies two headings, exposed under the quoted key '2nd_market_lo', each with a line break that
 * splits it over two lines.
 */
export default {
  title: 'Secondary market\nLoan Originator',
  title_des: 'Secondary market\nLoan Originator detail',
};
