/** Events of the lottery's screens, as analytics know them. */
export const LotteryTracking = {
  ll_pickyournumber: 'll_pickyournumber',
  ll_quickpick: 'll_quickpick',
  ll_quickpick_refresh: 'll_quickpick_refresh',
  ll_quickpick_refreshall: 'll_quickpick_refreshall',
  ll_pickyournumber_refresh: 'll_pickyournumber_refresh',
  ll_overview_pendingticket: 'll_overview_pendingticket',
  ll_overview_totalinvest: 'll_overview_totalinvest',
  ll_overview_totalearning: 'll_overview_totalearning',
  ll_previousweekresult: 'll_previousweekresult',
  ll_investCTAbutton: 'll_investCTAbutton',
  ll_confirmtermbutton: 'll_confirmtermbutton',
  ll_overview: 'll_overview',
  ll_tabtermsticket: 'll_tabinvestticket',
  ll_tabrewardticket: 'll_tabrewardticket',
  ll_typeamount: 'll_typeamount',
} as const;
